using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>
/// Two arrows that scroll a list by one cell, each shown while there is more on its side. It also brings a given item of the list into view.
/// </summary>
public sealed class UIArrowScrollMove : Component
{
    private const float Strength = 10;

    private Button? leftBtn, rightBtn;
    private Panel? panel;
    private ItemAsynCreater? itemList;
    private RowList? rows;
    private ScrollView? scrollView;

    /// <summary>Where the panel stands while the first item shows.</summary>
    private Vector3 initial;

    public bool autoHideBtn = true;

    private Grid? Cells => itemList?.grid ?? rows?.Get<Grid>();
    private float CellWidth => Cells?.CellWidth ?? 0;
    private float CellHeight => Cells?.CellHeight ?? 0;

    /// <summary>The arrows then stand above and below the list.</summary>
    private bool IsVertical => scrollView is { Movement: ScrollMovement.Vertical };

    public void InitForRows(SceneObject panelObj, RowList rows)
    {
        this.rows = rows;
        Init(panelObj, null);
    }

    public UIArrowScrollMove Init(SceneObject panelObj, ItemAsynCreater? itemList)
    {
        leftBtn = Object.Get<Button>("btn_left");
        rightBtn = Object.Get<Button>("btn_right");
        panel = panelObj.Get<Panel>();
        this.itemList = itemList;
        scrollView = panelObj.Get<ScrollView>();
        initial = panelObj.Transform.LocalPosition;
        scrollView?.OnDragged.Add(UpdateArrow);
        scrollView?.OnStopped.Add(UpdateArrow);
        if (leftBtn != null && rightBtn != null)
        {
            leftBtn.onClick = OnLeftBtnClick;
            rightBtn.onClick = OnRightBtnClick;
        }
        UpdateArrow();
        return this;
    }

    /// <summary>Less than half a cell is not worth an arrow.</summary>
    public void UpdateArrow()
    {
        if (!autoHideBtn || panel == null) return;
        var x = panel.Transform.LocalPosition.X;
        leftBtn?.SetActive(x + CellWidth / 2 < initial.X);
        rightBtn?.SetActive(x - CellWidth / 2 > -getEndX());
    }

    public int getItemListIsShowCount(bool isShow) => itemList?.itemList.Count(item => item.ActiveSelf == isShow) ?? (isShow ? rows?.Count : null) ?? 0;

    /// <summary>The panel's x at the end of the list, with its sign turned.</summary>
    public float getEndX() => Beyond(getItemListIsShowCount(true), panel!.ViewSize.X, CellWidth) - initial.X;

    public float getEndY() => Beyond(getItemListIsShowCount(true), panel!.ViewSize.Y, CellHeight) + initial.Y;

    /// <summary>With two items in a row.</summary>
    public float getEndY2() => Beyond((getItemListIsShowCount(true) + 1) / 2, panel!.ViewSize.Y, CellHeight) + initial.Y;

    /// <summary>Brings an item, counted from 1, to the start of a horizontal list.</summary>
    public void AutoMoveAppointedPosion(int itemCount) =>
        ScrollTo(x: Math.Min(initial.X, Math.Max(-getEndX(), initial.X - CellWidth * Before(itemCount))));

    public void AutoMoveAppointedPosionY(int itemCount) => ScrollTo(y: Within(getEndY(), itemCount));

    public void AutoMoveAppointedPosionY2(int itemCount) => ScrollTo(y: Within(getEndY2(), itemCount));

    /// <summary>From another start, and beyond the end if need be.</summary>
    public void AutoMoveAppointedPosionY2(int itemCount, float initialY) => ScrollTo(y: initialY + CellHeight * Before(itemCount));

    protected override void OnDestroy()
    {
        scrollView?.OnDragged.Remove(UpdateArrow);
        scrollView?.OnStopped.Remove(UpdateArrow);
    }

    private void OnLeftBtnClick(SceneObject go)
    {
        var here = panel!.Transform.LocalPosition;
        if (IsVertical) ScrollTo(y: Math.Max(initial.Y, here.Y - CellHeight));
        else ScrollTo(x: Math.Min(initial.X, here.X + CellWidth));
    }

    private void OnRightBtnClick(SceneObject go)
    {
        var here = panel!.Transform.LocalPosition;
        if (IsVertical) ScrollTo(y: Math.Min(getEndY(), here.Y + CellHeight));
        else ScrollTo(x: Math.Max(-getEndX(), here.X - CellWidth));
    }

    private void ScrollTo(float? x = null, float? y = null)
    {
        var here = panel!.Transform.LocalPosition;
        SpringPanel.Begin(panel.Object, new(x ?? here.X, y ?? here.Y, 0), Strength).OnMoved.Set(UpdateArrow);
    }

    private float Within(float end, int itemCount) => Math.Max(initial.Y, Math.Min(end, initial.Y + CellHeight * Before(itemCount)));

    private static int Before(int itemCount) => Math.Max(0, itemCount - 1);

    /// <summary>By how much so many cells are longer than the view.</summary>
    private static float Beyond(int shown, float view, float cell) => Math.Max(0, shown * cell - view);
}
