namespace com.game.module.Trump;

// The cards: owned treasures, then those that can be made now, then the rest.
public sealed partial class TrumpListView
{
    /// <summary>While this guide runs, the cards stay where it points.</summary>
    private const int HoldingGuide = 27;

    private const int StarsInRow = 5;

    private static readonly string[] StarTiers = ["star03", "star07", "star08", "star05", "star06"];

    public Action? guideShowOwnTrumpListCallBack, updateCallbackFabao;
    public Button? guideFabaoButton;

    [Child("panel/right/container/grid")] private RowList grid;

    /// <summary>The treasures of the cards, in their order.</summary>
    public List<uint> ShowTrumpIdList { get; private set; } = [];

    /// <summary>Five stars in a row; every further five paint them over in a better colour.</summary>
    public static void UpdateStars(SceneObject stars, int star)
    {
        var tier = Math.Clamp((star - 1) / StarsInRow, 0, StarTiers.Length - 2);
        var count = star == 0 ? 0 : (star - 1) % StarsInRow + 1;
        for (var place = 1; place <= StarsInRow; place++) stars.Get<Sprite>($"{place}")!.SpriteName = StarTiers[place <= count ? tier + 1 : tier];
    }

    public Button? GetGuideButton() => guideButton;

    public void showAllPetRedPoint() => btnAllPet.SetActive("tips", Obtainable().Any(TrumpLogic.CanOwn));

    public void resetScrollViewPosition() => grid.Object.GetAbove<ScrollView>()?.ResetPosition();

    private static IEnumerable<SysTrumpVo> Obtainable() =>
        TrumpLogic.SysTrumps.Where(static row => !GameConfig.IsDisplayClose(row.id, DisplayCloseType.Pet) && !TrumpLogic.IsOwn(row));

    private static void RunOnce(ref Action? hook)
    {
        var waiting = hook;
        hook = null;
        waiting?.Invoke();
    }

    private void SetTrumpsInfo(TrumpListViewNav type)
    {
        if (GuideModel.Instance.IsShowGuide && GuideScriptManager.Instance.curGuideType == HoldingGuide) return;
        ViewNav = type;
        var owned = Mode.GetAllLingBao();
        if (type == TrumpListViewNav.group) SortGroupTrump(Mode.AllTrumps, owned);
        var rows = owned.Select(static trump => trump.SysTrump).OfType<SysTrumpVo>()
            .Concat(type == TrumpListViewNav.allpet ? Obtainable().OrderByDescending(TrumpLogic.CanOwn) : []).Where(FilterType).ToList();
        ShowTrumpIdList = rows.ConvertAll(static row => row.id);
        grid.Show(rows, SetTrumpInfo);
        grid.ScrollToStartIfNew();
        if (type == TrumpListViewNav.pet) btnPet.SetActive("tips", rows is not [] && TrumpLogic.checkUpgradeOrTopoTipsOrEvolveSummon(TrumpLogic.TitleType.All));
        if (guideButton != null) RunOnce(ref updateCallback);
        if (guideFabaoButton != null) RunOnce(ref updateCallbackFabao);
    }

    /// <summary>No row says whether its treasure is physical or magic, so only the whole list has any.</summary>
    private bool FilterType(SysTrumpVo row) => petShowType == PetShowType.All;

    private void SetTrumpInfo(ListRow card, SysTrumpVo row)
    {
        var (owned, icon) = (Mode.GetTrumpById(row.id), card.Get<Sprite>("head/icon"));
        var isDragged = owned != null && ViewNav == TrumpListViewNav.group;
        var isDown = isDragged && LingBaoGroupMode.Instance.getPetHp(curTrumpType, row.id) == 0;
        ItemManager.Instance.InitItemToObj(card.FindChild("head")!, row.id, TrumpWords.AsTreasure, owned?.pTrump);
        icon.Grey = owned == null || isDown;
        icon.Object.GetOrAdd<TrumpItem>().id = owned?.trumpId ?? 0;
        icon.Get<BoxCollider>()!.Enabled = !isDown;
        MakeDraggable(icon.Object, isDragged);
        card.Text("name", row.name);
        card.Show("head/tag", false);
        card.Show("stars", owned != null);
        card.Show("stone", owned == null);
        card.OnClick(() => OnPetClick(row));
        card.OnClick("head/icon", () => OnPetClick(row));
        if (owned != null) UpdateStars(card.FindChild("stars")!, owned.pTrump!.star);
        else ShowStones(card, row);
    }

    private void ShowStones(ListRow card, SysTrumpVo row)
    {
        var count = Holdings.Count(row.soul_id);
        var need = TrumpLogic.GetNeedStone(row);
        var canBeMade = TrumpLogic.CanOwn(row);
        card.Get<ProgressBar>("stone").Value = (float)count / Math.Max(need, 1);
        card.Text("stone/num", canBeMade ? Word("TrumpListView_400") : $"{count}/{need}");
        card.Get<AlphaTween>("stone/foreground").Enabled = canBeMade;
        card.Get<Sprite>("stone/foreground").Alpha = 1;
        if (canBeMade) guideButton ??= card.Get<Button>("head/icon");
    }

    private void OnPetClick(SysTrumpVo row)
    {
        if (ViewNav == TrumpListViewNav.group) return;
        if (TrumpLogic.CanOwn(row)) MessageManager.Show(Word("TrumpListView_700"));
        else if (row.id != lefTrumpId) showLeftPetInfo(row.id);
    }
}
