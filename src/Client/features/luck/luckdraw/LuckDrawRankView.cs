namespace com.game.module.LuckDraw;

/// <summary>Who has spent most on the lucky draw, and the wings that the first will get. Only scripts open it and fill in the ranking.</summary>
public sealed partial class LuckDrawRankView : BaseView<LuckDrawRankView>
{
    private const int Day = 86400, Hour = 3600;
    private const float Angle = 160;

    [Child("left/rolewing")] private ModelStage stage;
    [Child("left/wing_name")] private Label lblWingName;
    [Child("right/shuoming")] private Label lblRankExplain;
    [Child("right/player/lbl_player")] private Label lblPlayerName;
    [Child("right/time/lbl_time")] private Label lblTimeEnd;
    [Child("right/consume/lbl_consume")] private Label lblConsume;
    [Child("right/rank/rank1")] private SceneObject rank1;
    [Child("right/rank/rank2")] private SceneObject rank2;
    [Child("right/rank/rank3")] private SceneObject rank3;

    public override string url => "UI/LuckDraw/LuckDrawRankView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private static LuckDrawMode Mode => LuckDrawMode.Instance;

    protected override void HandleAfterOpenView() => WhileOpen.Listen(Mode, Show, LuckDrawMode.UPDATE_RANK);

    protected override void HandleBeforeCloseView() => LuckDrawView.ComeBack();

    private void Show()
    {
        var prize = BaseDataMgr.instance.getGoodsVo(Mode.Wing_Id);
        lblPlayerName.Text = Mode.Player_Name is "" ? Word("LuckDrawRankView_100") : Verbatim(Mode.Player_Name);
        lblConsume.Text = $"{Mode.Consume_Money}";
        lblWingName.Text = prize?.name ?? "";
        lblRankExplain.Text = $"{Word("LuckDrawRankView_200")} {prize?.name}{Word("LuckDrawRankView_300")}";
        ShowRows();
        if (stage.Display == null) loadRoleMode((uint)StringUtils.GetArrayStringToInt(prize?.other ?? "").FirstOrDefault());
        WhileOpen.CountDown(lblTimeEnd, Deadline.In(Mode.Time_End, ClockKind.Real), showTime);
    }

    private void ShowRows()
    {
        foreach (var (index, row) in new[] { rank1, rank2, rank3 }.Index())
        {
            var entry = Mode.RankList.FindLast(entry => entry.pos == index + 1);
            row.SetActive(entry != null);
            if (entry == null) continue;
            var color = entry.name == MeVo.instance.Name ? "[ffffff]" : "[5b3818]";
            row.Get<Label>("paiming")!.Text = color + entry.pos;
            row.Get<Label>("name")!.Text = color + Verbatim(entry.name);
            row.Get<Label>("money")!.Text = color + entry.diam;
        }
    }

    private void loadRoleMode(uint wingId)
    {
        var me = MeVo.instance;
        stage.Show(ready =>
        {
            var role = new RoleDisplay();
            role.CreateRole(me.job, me.WeaponId, me.WeaponStar, me.fashionId, me.FashionStar, wingId != 0 ? wingId : me.WingId,
                wingId != 0 ? (byte)0 : me.WingStar, ready, needSetAngles: false);
            return role;
        }, new(Angle: Angle));
    }

    private static string showTime(int left) => left < Day
        ? $"[FF0001]{left / Hour:D2}：{left % Hour / 60:D2}：{left % 60:D2}[-]"
        : $"[09C600]{left / Day:D2}{Word("LuckDrawRankView_400")} {left % Day / Hour:D2}{Word("LuckDrawRankView_500")}";
}
