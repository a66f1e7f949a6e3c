namespace com.game.module.Wardrobe;

/// <summary>Warns of fashions and wings whose time runs out within the hour, one after another.</summary>
internal sealed class WardrobeBox() : NoticeBox("wardrobe", go: "btn_go")
{
    private const int Hour = 3600;

    private static List<PWardrobe> Due => MainBottomView.Instance.wardTab;
    private static List<uint> Told => MainBottomView.Instance.clickwardTab;

    protected internal override void Tick()
    {
        Due.RemoveAll(static piece => !IsDue(piece) || !Owned(piece.type).Exists(owned => owned.id == piece.id && IsDue(owned)));
        UpdateWardRobe(ClosetDataType.fashion);
        UpdateWardRobe(ClosetDataType.wing);
        ShowFirst("MainBottomView_1200");
    }

    protected override void Dismiss()
    {
        if (Due is [var first, ..])
        {
            Told.Add(first.id);
            Due.RemoveAt(0);
        }
        ShowFirst("MainBottomView_1100");
    }

    protected override void Go()
    {
        Hide();
        if (Due is [{ type: (byte)ClosetDataType.fashion or (byte)ClosetDataType.wing } first, ..])
        {
            ClosetView.Instance.closetTogType = (ClosetDataType)first.type;
            RoleView.Instance.OpenCloset(ClosetSubViewType.huanhua);
        }
        Told.AddRange(Due.Select(static piece => piece.id));
        Due.Clear();
    }

    private static List<PWardrobe> Owned(byte type) => ClosetMode.Instance.closetInfo.GetValueOrDefault((ClosetDataType)type) ?? [];

    private static long SecondsLeft(PWardrobe piece) => (long)piece.expire - ServerTime.Instance.Timestamp;

    private static bool IsDue(PWardrobe piece) => piece.expire != 0 && SecondsLeft(piece) is > 0 and < Hour && !Told.Contains(piece.id);

    private static void UpdateWardRobe(ClosetDataType type)
    {
        foreach (var piece in Owned((byte)type))
            if (IsDue(piece) && !Due.Exists(listed => listed.id == piece.id)) Due.Add(piece);
    }

    private void ShowFirst(string key)
    {
        if (Due is [var first, ..] && BaseDataMgr.instance.GetDataById<SysWardrobeVo>(first.id) is { } row)
            Show(Word(key, StringUtils.Format(GoodsConst.ConvertColorFormat(row.color, true), row.name), SecondsLeft(first) / 60 + 1));
        else Hide();
    }
}
