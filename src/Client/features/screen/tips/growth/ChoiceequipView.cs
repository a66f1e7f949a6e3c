/*
 * Lists the pieces that fit one slot of a track, marks the worn, the chosen and the recommended
 * one, and puts the chosen piece on or takes it off. OpenView stores slot and track before the
 * view opens; Update then rebuilds pGoods, settles the choice and fills the cells. Picking a cell
 * changes only pgoods and the detail panel, while the wear button passes the piece to the track.
 * The list follows when Update is called again.
 */
using System.Numerics;

namespace com.game.module.Tips;

/// <summary>Picks what a wing, a mount or another companion wears in one of its slots: the worn piece first, then the bag's, the best ahead.</summary>
public sealed partial class ChoiceequipView : BaseView<ChoiceequipView>
{
    private const float Pause = 1;

    [Child] private UIWidgetContainer mask;
    [Child] private Transform right;
    [Child("right/btn_close")] private Button btn_close;
    [Child("right/btn_wear")] private Button btn_wear;
    [Child("right/btn_wear/label")] private Label action;
    [Child("right/list")] private ScrollView list;
    [Child("right/list/grid")] private Grid grid;
    [Child("right/list/grid/item")] private SceneObject cellTemplate;
    [Child("right/list/grid/more")] private Button more;

    /// <summary>
    /// Cell i shows pGoods[i]. Cells are added as the list grows, and hidden but kept when it
    /// shrinks.
    /// </summary>
    private readonly List<Toggle> Gobjects = [];
    private IEquippedTrack? track;
    private byte pos;
    private uint polishItemID;
    private List<PGoods> pGoods = [];
    private PGoods? pgoods;
    /// <summary>
    /// The lowest value lets the first press through.
    /// </summary>
    private double m_time = double.MinValue;

    public override string url => "UI/Tips/WingTips/choicequiptipView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private PGoods? Worn => track?.Worn.Find(piece => piece.pos == pos);

    /// <param name="polishItemID">The item whose sources the last cell shows.</param>
    public void OpenView(uint pos, AdvancetipsView.Tipstype t, uint polishItemID) => OpenView(pos, AdvanceTracks.Of(t), polishItemID);

    public void OpenView(uint pos, IEquippedTrack? track, uint polishItemID)
    {
        this.pos = (byte)pos;
        this.track = track;
        this.polishItemID = polishItemID;
        OpenView();
    }

    /// <summary>For the track's panel to call when its equipment has changed; this is no step of the frame.</summary>
    public new void Update()
    {
        if (!IsOpened || gameObject == null) return;
        // Color decides first, then grade, then stars; a piece without an equipment row has null
        // for the first two and comes last.
        pGoods = [.. (track?.Candidates(pos) ?? []).OrderByDescending(static piece => (Row(piece)?.color, Row(piece)?.grade, piece.star))];
        if (Worn is { } worn) pGoods.Insert(0, worn);
        // An unworn choice survives a refresh. With no choice, or once it is worn, the head of the
        // list is chosen, which is the worn piece if there is one.
        if (pgoods == null || IsWorn(pgoods)) pgoods = pGoods.FirstOrDefault();

        var isAny = pGoods.Count > 0;
        right.LocalPosition = isAny ? new(193, 0, 0) : Vector3.Zero;
        detail.SetActive(isAny);
        btn_wear.isEnabled = isAny;
        action.Text = Word("ChoiceequipView_100");
        FillCells();
        if (isAny) ShowEquip();
    }

    public void AddOnClick(SceneObject go) => GoodsGuideToGetView.Instance.OpenTheView(polishItemID);

    public void OnitemClick(SceneObject go)
    {
        if (Clock.Time <= m_time)
        {
            MessageManager.Show(Word("ChoiceequipView_300"));
            return;
        }
        m_time = Clock.Time + Pause;
        if (pgoods == null) return;
        if (IsWorn(pgoods)) track?.TakeOff(pgoods.id); else track?.PutOn(pgoods.id);
    }

    public void onItemRelease(SceneObject go, object? data) => WingEquipView.Instance.CloseView();

    public void onItemRepeatePress(SceneObject go, object? data)
    {
        if (data is PGoods piece) WingEquipView.Instance.OpenView(piece, false);
    }

    public static double getAtt(PGoods? goods) => TrackPiece.Worth(goods);

    /// <summary>The piece that adds most, of those that the track's stage allows.</summary>
    public PGoods? TuiJian() => pGoods.Where(piece => Row(piece)?.grade <= track?.Stage && getAtt(piece) > getAtt(Worn)).MaxBy(getAtt);

    protected override void Init()
    {
        mask.onClick = btn_close.onClick = _ => CloseView();
        more.onClick = AddOnClick;
        btn_wear.onClick = OnitemClick;
    }

    protected override void HandleAfterOpenView()
    {
        Update();
        // Done on opening only, so that a later Update does not itself send the player back to the
        // start of the list.
        list.ResetPosition();
    }

    private bool IsWorn(PGoods piece) => track?.Worn.Exists(worn => worn.id == piece.id) == true;

    private static SysEquipVo? Row(PGoods piece) => VoUtils.GetEquiptVo(piece);

    private void FillCells()
    {
        while (Gobjects.Count < pGoods.Count) Gobjects.Add(NewCell(Gobjects.Count));
        // There may be no best: TuiJian passes over pieces without a row, as null <= Stage is
        // false, and asks for more worth than the worn piece has. The choice is read once, so that
        // the cells are all judged by the same one.
        var (best, chosen) = (TuiJian(), pgoods);
        foreach (var (i, cell) in Gobjects.Index())
        {
            cell.SetActive(i < pGoods.Count);
            if (pGoods.ElementAtOrDefault(i) is not { } piece) continue;
            cell.Object.Get<ItemContainer>("slot")!.ShowKind(piece.goodsId);
            cell.Value = piece.id == chosen?.id;
            cell.SetActive("now", piece == Worn);
            cell.SetActive("tuijian", piece == best);
        }
        grid.Reposition();
    }

    private Toggle NewCell(int index)
    {
        var cell = SceneObject.Copy(cellTemplate, grid.Object).Get<Toggle>()!;
        // Four digits keep the order of names equal to that of indexes: 0002 comes before 0010.
        cell.Object.Name = $"{index:d4}";
        cell.Object.Get<ItemContainer>("slot")!.LetClicksThrough();
        cell.OnChange.Add(() =>
        {
            // A cell that is switched off must not set the choice. The piece is looked up at the
            // moment of the change, as the cell may by then show another one than when it was
            // made.
            if (!cell.Value || index >= pGoods.Count) return;
            pgoods = pGoods[index];
            ShowEquip();
        });
        return cell;
    }
}
