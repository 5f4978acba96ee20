import { expect, test } from './velmora'

test('a stranger’s script that gets into a page doesn’t run there', async ({ page }) => {
  await page.goto('/pages/square/main')
  await expect(page.getByRole('button', { name: 'Profile' })).toBeVisible()

  const ways = await page.evaluate(async () => {
    const ran: string[] = []
    Object.assign(globalThis, { run: (way: string) => ran.push(way) })
    const add = (html: string) => document.body.insertAdjacentHTML('beforeend', html)
    add('<img src="none:" onerror="run(\'handler\')">')
    add('<iframe srcdoc="<script>parent.run(\'frame\')</script>"></iframe>')
    add('<a id="way" href="javascript:run(\'link\')">x</a>')
    document.getElementById('way')!.click()
    const script = document.createElement('script')
    script.textContent = "run('script')"
    document.body.append(script)
    await new Promise((resolve) => setTimeout(resolve, 500))
    return ran
  })
  expect(ways).toEqual([])
})
