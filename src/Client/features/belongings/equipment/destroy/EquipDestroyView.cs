namespace com.game.module.Equipment;

/// <summary>Takes a batch of equipment apart for what is in it.</summary>
public sealed partial class EquipDestroyView : WindowView<EquipDestroyView>
{
    /// <summary>Rows that are shown at first, and added whenever the player has scrolled to their end.</summary>
    private const int ColLoad = 5;

    [Child("window/btn_close")] private Button btnClose;
    [Child("window/bottom/btn_destory")] private Button btnDestory;
    [Child("window/part1/ScrollView/grid")] private RowList icList;
    [Child("window/part1/ScrollView/grid")] private Grid grid;

    /// <summary>How many of each stack are chosen, by instance id.</summary>
    private readonly Dictionary<uint, uint> costGoodsDic = [];

    /// <summary>The filters judge a piece once, when it gets a slot: what the player has spared stays spared, whatever comes and goes.</summary>
    private readonly HashSet<uint> judged = [];
    private List<PGoods> equipList = [];
    private int showCount;
    private bool isOpenBag = true;

    public override string url => "UI/Equip/EquipDestoryView.assetbundle";

    /// <summary>Only what has a slot can be chosen.</summary>
    private IEnumerable<PGoods> Shown => equipList.Take(showCount);

    private IEnumerable<PGoods> Unjudged => Shown.Where(piece => !judged.Contains(piece.id));

    /// <param name="isOpenBag">Closing leads back to the bag.</param>
    public void OpenView(bool isOpenBag)
    {
        this.isOpenBag = isOpenBag;
        OpenView();
    }

    public ItemContainer? GetGuideItem() => equipList.Count > 0 ? icList[0].Get<ItemContainer>("") : null;

    public uint GetCostCount() => (uint)costGoodsDic.Count;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Equip1Mode.Instance, OnDestroyed, Equip1Mode.UPDATE_EQUIP_DESTORY);

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        btnDestory.onClick = _ => OnDestoryClick();
        InitFilters();
    }

    protected override void HandleAfterOpenView() => GoodsView.Existing?.CloseView();

    protected override void HandleBeforeCloseView()
    {
        CloseTips();
        if (isOpenBag && !Turns.IsBetweenMaps) GoodsView.Instance.OpenView(GoodsMode.BagCategory.Item);
    }

    private static List<PGoods> Candidates() =>
        [.. GoodsMode.Instance.GetEquipListInBag().Where(static piece => VoUtils.GetEquiptVo(piece) is { destroy.Length: > 0 }).OrderBy(ColorOf)];

    private static int ColorOf(PGoods piece) => VoUtils.GetEquiptVo(piece)!.color;

    protected override void Fill()
    {
        equipList = Candidates();
        ShowRows(Math.Max(showCount, ColLoad * grid.MaxPerLine));
        foreach (var gone in costGoodsDic.Keys.Except(Shown.Select(static piece => piece.id)).ToList()) costGoodsDic.Remove(gone);
        UpdateSelect(Unjudged);
    }

    private void OnDestroyed()
    {
        costGoodsDic.Clear();
        Fill();
        icList.ScrollToStartIfNew();
    }

    /// <summary>So many slots, but none beyond the last line.</summary>
    private void ShowRows(int count)
    {
        var columns = grid.MaxPerLine;
        showCount = Math.Min(count, (equipList.Count + columns - 1) / columns * columns);
    }

    private void LoadMore()
    {
        ShowRows(showCount + ColLoad * grid.MaxPerLine);
        UpdateSelect(Unjudged);
    }

    private void OnDestoryClick()
    {
        IsGuideClose = false;
        var chosen = equipList.FindAll(piece => costGoodsDic.ContainsKey(piece.id));
        // Settled now: loot that arrives while the question stands chooses anew.
        var batch = chosen.ConvertAll(piece => new PKeyValue { key = piece.id, val = costGoodsDic[piece.id] });
        if (batch.Count == 0) MessageManager.Show(Word("EquipDestroyView_300"));
        else if (chosen.Exists(static piece => ColorOf(piece) >= GoodsConst.ORANGE))
            WhileOpen.Ask(Word("EquipDestroyView_500"), () => sendRequest(batch), tick: ConfirmCommands.Equip_Destory);
        else sendRequest(batch);
    }

    private void sendRequest(List<PKeyValue> batch)
    {
        IsGuideClose = true;
        Equip1Control.Instance.EquipDestroy(batch);
    }
}
