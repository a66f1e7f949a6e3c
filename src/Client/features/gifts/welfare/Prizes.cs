namespace com.game.module.Welfare;

/// <summary>Shows what a gift holds, as tables and offers describe it: by a kind of model and an id for each calling.</summary>
public static class Prizes
{
    public const uint
        Pet = 1,
        Mount = 2,
        Wing = 3,
        Companion = 4,
        Fashion = 5,
        Effect = 8,
        Title = 9;

    /// <summary>A list that is too short for the player's calling gives the first one's, an empty one nothing.</summary>
    public static T? OfJob<T>(IReadOnlyList<T> byJob) =>
        MeVo.instance.job is > 0 and var job && byJob.Count >= job ? byJob[job - 1] : byJob.FirstOrDefault();

    public static List<PGoodsSimple> Goods(uint[][][] byJob) => Rewards.Of(OfJob(byJob) ?? []);

    /// <summary>Writes the name of an item or a piece of equipment in the colour of its quality.</summary>
    public static void ShowName(this Label label, uint goodsId)
    {
        GoodsConst.GetNameColor(goodsId, out var name, out Color color);
        label.Text = name;
        label.Color = color;
    }

    public static void ShowMount(this ModelStage stage, uint mountId, byte star) =>
        stage.Show(ready => new LoneMount(mountId, MountMode.GetGradeFromStar(mountId, star), ready), new(Angle: 230));

    /// <summary>A title, or any other kind without a model, leaves the stage empty.</summary>
    public static ExhibitKind KindOf(uint kind) => kind switch
    {
        Pet or Mount or Companion => ExhibitKind.Creature,
        Wing => ExhibitKind.LoneWing,
        Fashion => ExhibitKind.Fashion,
        Effect => ExhibitKind.Effect,
        _ => ExhibitKind.None,
    };
}
