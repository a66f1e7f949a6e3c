namespace com.game.module.GoodsSend;

/// <summary>What a card of <see cref="BackMaterialsView"/> asks the player to raise.</summary>
/// <param name="Lacking">Said to a player who does not own it.</param>
internal sealed record Showpiece(
    string Description, string Attributes, string ProgressKey, string Lacking, bool IsOwn, int Guide, Action<ModelStage> Stage)
{
    public const byte WingLv = 20, ClosetStren = 7, MountStar = 5;
    public const uint MountId = 10001;
    public static readonly uint[] ClosetIdList = [1007, 1008, 1009];

    private static BaseDataMgr Data => BaseDataMgr.instance;

    public static Showpiece Of(BackMaterialsType type) => type switch
    {
        BackMaterialsType.wing => Wings(Data.GetDataListByType<SysWingGrowVo>().Last(static stage => stage.level <= WingLv)),
        BackMaterialsType.fashion => Clothes(Data.Find<SysWardrobeVo>(Prizes.OfJob(ClosetIdList))),
        _ => Mount(Data.Find<SysMount>(MountId)),
    };

    private static Showpiece Wings(SysWingGrowVo row) => new(
        Word("BackMaterialsView.100"),
        string.Join('\n', WingMode.Instance.GetWingGrowAttrs((uint)row.level).Select(static pair => Line(pair.key, pair.val))),
        "BackMaterialsView_400", Word("BackMaterialsView_500", GoodsNames.Plain((uint)row.wing)), WingMode.Instance.GetGrowWingCount() > 0,
        UIGuideConst.UI_GUIDE_WING, stage => stage.ShowRole(MeVo.instance.job, fashion: MeVo.instance.fashionId, wing: (uint)row.wing));

    private static Showpiece Clothes(SysWardrobeVo? look) => new(
        Word("BackMaterialsView.101", look?.name), look == null ? "" : Line(look.att[0], ClosetMode.Instance.GetClosetBaseAttr(look.id, ClosetStren)),
        "BackMaterialsView_600", Word("BackMaterialsView_700", look?.name), look != null && ClosetMode.Instance.IsOwn(look.id),
        UIGuideConst.UI_CLOSET_QIANGHUA, stage => stage.ShowRole(MeVo.instance.job, fashion: look?.id ?? 0));

    private static Showpiece Mount(SysMount? mount) => new(
        Word("BackMaterialsView.102", mount?.name), Word("BackMaterialsView_900", MountStar),
        "BackMaterialsView_800", Word("BackMaterialsView_1000", mount?.name), MountMode.Instance.IsOwn(MountId),
        UIGuideConst.UI_GUIDE_MOUNT, static stage => stage.ShowMount(MountId, MountStar));

    private static string Line(uint attribute, uint value) => "[4e321e]" + VoUtils.RoleAttrFormat1((int)attribute, $"[-][ffffff]{value}[-]");
}
