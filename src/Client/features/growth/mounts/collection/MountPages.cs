namespace com.game.module.Mount;

[InTemplate(MountView.Template, "single/mountinfo")]
public sealed class MountInfoView : InfoPage<MountInfoView>
{
    public override int panelID => UIGuideConst.UI_GUIDE_MOUNT;

    protected override ICollectionList List => MountSingleListView.Instance;
    protected override (string Make, string Seek) Captions => ("MountInfoView_300", "MountInfoView_400");

    /// <summary>A mount's row gives its size in a panel as it stands.</summary>
    internal static void Stage(ModelStage stage, SysMount row, byte look) =>
        stage.Show(ready => new LoneMount(row.id, look, ready), new(row.model_show, Angle: 225), _ => stage.Display!.PlayUIShow(null, true));

    protected override int LookOf(Collectible one) => MountMode.GetGradeFromStar(one.Id, one.star);

    protected override void LoadMode(ModelStage stage, Collectible one) => Stage(stage, ((MountData)one).sysMount, (byte)LookOf(one));

    protected override void Make(Collectible one) => MountControl.Instance.GetMount(one.Id);

    protected override void OfferUse(Collectible one)
    {
        var isRidden = MeVo.instance.MountId == one.Id;
        Offer(isRidden ? "MountInfoView_100" : "MountInfoView_200", () => MountControl.Instance.MountRide(one.Id, (byte)(isRidden ? 0 : LookOf(one))));
    }
}

[InTemplate(MountView.Template, "single/mountevolve")]
public sealed class MountEvolveView : EvolvePage<MountEvolveView>
{
    public const int MOUNT_STAR_MAX = Collectible.TopStar;

    public override int panelID => UIGuideConst.UI_MOUNT_EVOLVE;

    protected override ICollectionList List => MountSingleListView.Instance;

    protected override EvolveTerms Terms { get; } = new(GoodsConst.MOUNT_REPLACE, ConfirmCommands.MOUNT_EVOLVE,
        BonusNow: "MountEvolveView_300", BonusNext: "MountEvolveView_400", AtTheTop: "MountEvolveView_700", NoAid: "MountEvolveView_800");

    protected override string UnownedValue(float value) => $"{(int)value}";

    /// <summary>The star's own chance, then what the server's blessings add, then what failures have saved up.</summary>
    protected override string RateText(Collectible one, StarStep step)
    {
        var (buffs, rate) = (GlobalBuffMode.Instance, CommonMode.Instance.GetfloatMinValue(step.Rate / 100));
        var saved = MountMode.Instance.ListAddRate?.Find(entry => entry.key == one.Id)?.val ?? 0;
        return Word("MountEvolveView_100") + $"[5b3818]{(int)rate}%[-]" + buffs.ToAddString(buffs.GetMountEvolveRateAdd(one.star, rate))
            + (saved == 0 ? "" : ColorUtils.GetColorText("[09C600]", FormattableString.Invariant($"+{saved / 100f}%")));
    }
}

[InTemplate(MountView.Template, "single/mounttrain")]
public sealed class MountTrainNewView : TrainPage<MountTrainNewView>
{
    public override int panelID => UIGuideConst.UI_MOUNT_TRAIN;

    protected override ICollectionList List => MountSingleListView.Instance;

    protected override TrainWords Words { get; } = new(Full: "MonutTrainView_200", RunEnds: "MonutTrainView_200", Discard: "MonutTrainView_300",
        Command: "MonutTrainView_400", Yes: "MonutTrainView_400", No: "MonutTrainView_600", StopRun: "MountTrainNewView_100", StartRun: "MountTrainNewView_200");
}
