namespace com.game.module.FightAwake;

/// <summary>The stars of a stage of the spirit. Those that are lit shimmer, the last of a row most of all.</summary>
internal sealed class SpiritStars(Grid grid)
{
    private const string Shimmer = "30064", Crown = "30065";

    private readonly Sprite[] stars = [.. grid.Object.Children.Select(static star => star.Get<Sprite>()!)];
    private int count, lit;

    public void LoadGlows(Lifetime whileOpen)
    {
        foreach (var effect in (string[])[Shimmer, Crown])
            whileOpen.Load<SceneObject>(UrlUtils.GetUIEffectUrl(effect), template =>
            {
                foreach (var star in stars.Where(star => star.Object.Find(effect) == null)) SceneObject.Copy(template, star.Object, keepPose: true).Name = effect;
                Show(count, lit);
            });
    }

    public void Show(int count, int lit)
    {
        this.count = count;
        this.lit = lit;
        stars.Light(lit);
        foreach (var (i, star) in stars.Index())
        {
            star.Object.SetActive(i < count);
            star.Object.Find(Shimmer)?.SetActive(i < lit && i < count - 1);
            star.Object.Find(Crown)?.SetActive(i < lit && i == count - 1);
        }
        grid.Reposition();
    }
}
