namespace com.game.module.Wardrobe;

// The list of looks, and which of them is chosen.
public sealed partial class ClosetView
{
    private const float ClickPause = 0.5f;

    [Child("1/looks/grid")] private RowList grid;

    private List<SysWardrobeVo> listed = [];
    private double _btnClickLastTime = double.NegativeInfinity;

    /// <summary>0 for none.</summary>
    public uint curSelectId { get; set; }

    /// <param name="resetSelectBtn">The list marks it too.</param>
    /// <param name="nohide">It may be improved, and not only tried on.</param>
    public void SetCurSelectId(uint id, bool resetSelectBtn, bool nohide)
    {
        if (resetSelectBtn) grid.Selected = listed.FindIndex(look => look.id == id);
        curSelectId = id;
        if (!nohide) functions.Show(togChange);
        switch (subViewType)
        {
            case ClosetSubViewType.qianghua: stren.OnWardrobeSelect(id, false); break;
            case ClosetSubViewType.fumo: ClosetFumoView.Instance.OpenView(id); break;
            case ClosetSubViewType.guanzhu: ClosetInfuseView.Instance.OpenView(id); break;
            default: change.OnWardrobeSelect(id); break;
        }
        UpdateFumtionPanel(nohide);
    }

    private static int ByQuality(SysWardrobeVo? a, SysWardrobeVo? b) => (a?.color, a?.id).CompareTo((b?.color, b?.id));

    private static string StatusOf(uint id, PWardrobe? look) => look switch
    {
        null => Mode.CanActive(id) ? $"[09C600]{Word("ClosetView_3300")}[-]" : $"[9d7354]{Word("ClosetView_3400")}[-]",
        { expire: 0 } => $"[FF00E4]{Word("ClosetView_3600")}[-]",
        _ when Mode.IsOutDate(look) => $"[FF0001]{Word("ClosetView_3500")}[-]",
        _ => $"[2DB57A]{TimeUtil.GetTimeDdHhmm((int)ClosetMode.SecondsLeft(look))}[-]",
    };

    private void UpdateFumtionPanel(bool nohide)
    {
        foreach (var toggle in (ReadOnlySpan<Toggle>)[togStren, togFumo, togInfuse]) toggle.Object.SetActive(nohide);
        functions.RefreshDots();
    }

    private void ShowGrid()
    {
        var owned = Mode.OfKind(closetTogType);
        owned.Sort(static (a, b) => ByQuality(ClosetMode.RowOf(a.id), ClosetMode.RowOf(b.id)));
        var others = BaseDataMgr.instance.GetDataListByType<SysWardrobeVo>().FindAll(IsToBeHad);
        others.Sort(ByQuality);
        listed = [.. owned.Select(static look => ClosetMode.RowOf(look.id)).OfType<SysWardrobeVo>(), .. others];
        grid.Show(listed, setGridItem);
        grid.Selected = listed.FindIndex(look => look.id == curSelectId);
        if (curSelectId == 0) SelectEquip((listed.Find(look => look.id == change.Dress.Fashion.Id) ?? listed.FirstOrDefault())?.id ?? 0);
    }

    /// <summary>It may just have been activated. Only such news brings back what a press on a worn slot has hidden.</summary>
    private void ShowFunctions()
    {
        if (listed.Exists(look => look.id == curSelectId)) UpdateFumtionPanel(Mode.IsOwn(curSelectId));
    }

    private bool IsToBeHad(SysWardrobeVo look) =>
        look.job == MeVo.instance.job && look.Kind == closetTogType && !Mode.IsOwn(look.id) && !GameConfig.IsDisplayClose(look.id, DisplayCloseType.Fashion);

    private void setGridItem(ListRow row, SysWardrobeVo look)
    {
        var owned = Mode.getMyWardrobe(look.id);
        var slot = row.Get<ItemContainer>("slot");
        slot.ShowLook(look, isGrey: owned == null || Mode.IsOutDate(owned));
        slot.LetClicksThrough();
        row.Get<Label>("name").ShowName(look);
        row.Text("status", StatusOf(look.id, owned));
        row.Show("worn", owned is { isEquip: true });
        row.Show("hhhd", look.IsClothing && Mode.CanStrengthen(owned));
        row.OnClick(() => OnClick(look.id));
    }

    private void OnClick(uint id)
    {
        if (Clock.Time - _btnClickLastTime < ClickPause)
        {
            MessageManager.Show(Word("ClosetView_3601"));
            return;
        }
        _btnClickLastTime = Clock.Time;
        SelectEquip(id);
    }

    private void SelectEquip(uint id) => SetCurSelectId(id, resetSelectBtn: true, nohide: Mode.IsOwn(id));
}
