using System.Numerics;

namespace com.game.module.Welfare;

/// <summary>Shows what a gift holds, as tables and offers describe it: by a kind of model and an id for each calling.</summary>
public static class Prizes
{
    public const uint Pet = 1, Mount = 2, Wing = 3, Companion = 4, Fashion = 5, Effect = 8, Title = 9;

    /// <summary>The player's entry; the first where there is none for that calling.</summary>
    public static T? OfJob<T>(IReadOnlyList<T> byJob) => byJob.Count >= MeVo.instance.job ? byJob[MeVo.instance.job - 1] : byJob.FirstOrDefault();

    public static List<PGoodsSimple> Goods(uint[][][] byJob) => Rewards.Of(OfJob(byJob) ?? []);

    /// <summary>Writes the name of an item or a piece of equipment in the colour of its quality.</summary>
    public static void ShowName(this Label label, uint goodsId)
    {
        GoodsConst.GetNameColor(goodsId, out var name, out Color color);
        (label.Text, label.Color) = (name, color);
    }

    public static string NameOf(uint goodsId) => GoodsConst.GetNameColor(goodsId, out var name, out string _) ? name : "";

    public static void ShowMount(this ModelStage stage, uint mountId, byte star) =>
        stage.Show(ready => new LoneMount(mountId, MountMode.Instance.GetGradeFromStar(mountId, star), ready), new(Angle: 230));

    /// <summary>A kind without a model leaves the stage empty.</summary>
    /// <param name="scale">0 fits it to the stage.</param>
    /// <param name="angles">About x, y and z; without them it faces the player.</param>
    public static void ShowPrize(
        this ModelStage stage, uint kind, uint id, float scale, uint[]? angles = null, float height = 0, int hands = RoleDisplay.Unarmed)
    {
        var turn = angles is [var x, var y, var z, ..] ? new Vector3(x, y, z) : new(0, 180, 0);
        var pose = new StagePose(scale, turn.Y, height);
        switch (kind)
        {
            case Pet or Mount or Companion: stage.ShowMonster(id, $"{id}00", pose, Tilt); break;
            case Wing: ShowWing(); break;
            case Fashion: stage.Show(ready => Exhibits.Role(ready, MeVo.instance.job, fashion: id, hands: hands), pose, Tilt); break;
            case Effect: stage.Show(UrlUtils.GetUIEffectUrl($"{id}"), null, pose, Tilt); break;
            default: stage.Clear(); break;
        }

        void Tilt(SceneObject model) => model.Transform.Parent!.LocalEuler = turn;

        // Tables name a look of the wardrobe; the server's offers name the model itself, in its first print.
        void ShowWing()
        {
            if (BaseDataMgr.instance.Find<SysWardrobeVo>(id) == null)
                stage.Show(DisplayCreater.ModelUrl("wing", id), DisplayCreater.TextureUrl("wing", id, $"{id}01"), pose, Tilt);
            else stage.Show(DisplayCreater.getWingModelUrl(id), DisplayCreater.getWingMappingUrl(id), pose, Tilt);
        }
    }
}
