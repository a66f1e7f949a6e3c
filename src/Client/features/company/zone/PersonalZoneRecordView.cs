namespace com.game.module.Zone;

/// <summary>Who has visited or liked the player's zone, or declared their love. The lines come in blocks as the list is scrolled.</summary>
public sealed partial class PersonalZoneRecordView : LoveTab<PersonalZoneRecordView>
{
    private const int LINE_PER_PAGE = 20;

    [Child("items/items")] private RowList gridItems;

    private int indexLog = LINE_PER_PAGE;

    public override string url => "UI/Love/PersonalZoneRecordView.assetbundle";

    public override void OpenView() => LoveView.Instance.OpenView(LoveViewType.PersonalZoneRecord, null);

    protected override void Init() => Embed();

    protected override void AskServer() => LoveControl.Instance.GetZoneLog();

    protected override void Fill()
    {
        var log = LoveMode.Instance.listZoneLog;
        if (log.Count == 0 && WhileOpen.IsAsking) gridItems.Clear();
        else gridItems.Show(log.Take(indexLog), setInfo, more: indexLog < log.Count ? updateNextMsg : null);
    }

    private void updateNextMsg()
    {
        indexLog += LINE_PER_PAGE;
        Fill();
    }

    private static void setInfo(ListRow line, PZoneLog entry)
    {
        line.Stripe();
        line.Text("time", ColorUtils.GetColorText("[ffffff]", TimeUtil.GetTimeYyyymmdd(entry.time)));
        line.Text("content", ColorUtils.GetColorText("[009CED]", Verbatim(entry.name)) + ColorUtils.GetColorText("[ffffff]", getDesc(entry.type)));
        line.OnClick("content", () => OtherInfoView.Instance.OpenView(entry.roleId));
    }

    private static string getDesc(byte type) => (LoveMode.ZoneLogType)type switch
    {
        LoveMode.ZoneLogType.Visit => Word("PersonalZoneRecordView_100"),
        LoveMode.ZoneLogType.Like => Word("PersonalZoneRecordView_200"),
        LoveMode.ZoneLogType.SayLove => Word("PersonalZoneRecordView_300"),
        _ => "",
    };
}
