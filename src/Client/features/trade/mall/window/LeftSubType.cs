namespace com.game.module.Mall;

/// <summary>A sub-tab at the left of a page of goods.</summary>
[InTemplate(MallShopView.Url, "mall/tab/scrollview/Grid/ckb0")]
public sealed partial class LeftSubType : ListRow
{
    [Child] private Label label;

    private PSubTypeInfo subTypeInfo;
    private byte openType;

    private Toggle btn_toggle => Get<Toggle>("");

    public void SetInfo(SceneObject leftItem, byte openType, PSubTypeInfo subTypeInfo)
    {
        this.openType = openType;
        this.subTypeInfo = subTypeInfo;
        leftItem.Name = $"{subTypeInfo.subType}";
        label.Text = subTypeInfo.name;
        if (subTypeInfo.subType == MallMode.Instance.subType) btn_toggle.Value = true;
    }

    protected override void Init() => btn_toggle.OnChange.Add(OnStateChange);

    private void OnStateChange()
    {
        var (mode, page) = (MallMode.Instance, MallView.Instance);
        if (!btn_toggle.Value || mode.subType == subTypeInfo.subType) return;
        mode.subType = subTypeInfo.subType;
        page.scrollView.ResetPosition();
        page.guideGoodsId = 0;
        page.updateViewBySubType(mode.getListPlimitgoods(openType, mode.subType));
    }
}

public sealed partial class MallMode
{
    /// <summary>Shows the sub-tabs that have goods. If the chosen one has none, the first takes its place.</summary>
    public void MakeLeftItems(SceneObject? parent, byte openType, int itemsCount, SceneObject? template, List<PSubTypeInfo> subTypes)
    {
        if (parent == null || template == null) return;
        var shown = subTypes.Take(itemsCount).Where(tab => getListPlimitgoods(openType, tab.subType).Count > 0).ToList();
        if (shown is [var first, ..] && !shown.Exists(tab => tab.subType == subType))
        {
            subType = first.subType;
            MallView.Instance.guideGoodsId = 0;
        }
        var column = parent.GetOrAdd<RowList>();
        column.Pattern = template;
        column.Show(shown, (LeftSubType row, PSubTypeInfo tab) => row.SetInfo(row.Object, openType, tab));
    }

    /// <summary>For scripts: takes away what an empty sub-tab or page would show.</summary>
    public void CheckSubTypeNumIsZero(byte page, byte subPage)
    {
        if (getListPlimitgoods(page, subPage).Count > 0 || MallView.Existing is not { gameObject: not null } view) return;
        view.NoneObj.SetActive(false);
        if (getPlimitgoods(page).Count == 0) view.TabObj.SetActive(false);
    }
}
