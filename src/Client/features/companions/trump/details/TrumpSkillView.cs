/*
 * Lets the player pick a skill book from the bag and send it to be learned by an owned treasure.
 * The add button opens a panel of the books that pass Suits; tapping one calls ShowChosen, which
 * stores its id for the learn button. Opening the page or an UpdatedTrump notice calls ShowChosen
 * with null and so drops the choice. The head and the learned places are drawn by TrumpInfoView's
 * methods.
 */
namespace com.game.module.Trump;

/// <summary>Lets the player choose a skill book for a treasure.</summary>
[InTemplate(TrumpOperationView.Template, "skill")]
public sealed partial class TrumpSkillView : BaseView<TrumpSkillView>
{
    private const byte SkillBook = 3;

    [Child("right/btn_rules")] private Button btn_rules;
    [Child("right/add")] private Button btnAdd;
    [Child("right/add/add")] private SceneObject spAdd;
    [Child("right/add/skillicn")] private ItemContainer addSkillItem;
    [Child("right/btn_learn")] private Button btnLearn;
    [Child("right/desc2")] private Label txtDesc;
    [Child("ChoicePanel")] private SceneObject skillChoicePanel;
    [Child("ChoicePanel/mask")] private UIWidgetContainer mask;
    [Child("ChoicePanel/window/ScrollView/Grid")] private RowList grid;

    /// <summary>
    /// The book is kept by the id of its entry in the bag, not by its goodsId; 0 means none is
    /// chosen.
    /// </summary>
    private uint trumpId, curSelctbookId;

    public override int panelID => UIGuideConst.UI_PET_SKILL_LEARN;

    /// <summary>
    /// Looked up on each use, so a record replaced after an update is seen at once.
    /// </summary>
    private TrumpVo? currentTrumpVo => TrumpMode.Instance.GetTrumpByTrumpId(trumpId);

    public void OpenView(uint trumpId)
    {
        this.trumpId = trumpId;
        if (currentTrumpVo != null) OpenView();
    }

    /// <summary>The book may have been used up.</summary>
    public override void RegisterUpdateHandler() => WhileOpen.Listen(TrumpMode.Instance, () => ShowChosen(null), TrumpMode.UpdatedTrump);

    protected override void Init()
    {
        btn_rules.onClick = _ => RulesView.instance.ShowWindow(panelID);
        btnAdd.onClick = _ => showSkillChoice();
        mask.onClick = _ => skillChoicePanel.SetActive(false);
        btnLearn.onClick = _ => TrumpControl.Instance.SendLearnSkill(trumpId, curSelctbookId);
        // With its collider off, the item takes no taps, and the add button around it can open the
        // choice again.
        addSkillItem.Get<BoxCollider>()!.Enabled = false;
    }

    protected override void HandleAfterOpenView() => ShowChosen(null);

    protected override void Fill()
    {
        if (currentTrumpVo is not { } trump) return;
        TrumpInfoView.Instance.setTrumpHeadInfo(FindChild("left/topleft")!, trump);
        FindChild("left/baseSkill")!.ShowSkills(trump);
        TrumpInfoView.Instance.setLearnedSkill(FindChild("right/learnSkill")!, trump);
    }

    /// <summary>
    /// Needs goods data for the book. Suits has already dropped the books without any.
    /// </summary>
    private static string NameOf(PGoods book) => ColorUtils.GetGoodsColorName(BaseDataMgr.instance.getGoodsVo(book.goodsId)!);

    private void showSkillChoice()
    {
        skillChoicePanel.SetActive(true);
        grid.Show(GoodsMode.Instance.GetPGoodsByTypeNew(GoodsMode.GoodsType.Fabao, SkillBook).Where(Suits), (row, book) =>
        {
            row.Get<ItemContainer>("ic").Show(book);
            row.Text("name", NameOf(book));
            row.OnClick(() => ShowChosen(book));
        });
        grid.ScrollToStartIfNew();
    }

    /// <summary>A treasure learns nothing above its level, and no damage of the other kind.</summary>
    private bool Suits(PGoods book)
    {
        var data = BaseDataMgr.instance;
        // An equal level is enough: a treasure of level 20 may learn a book of level 20, but not
        // one of 21.
        if (currentTrumpVo is not { } trump || data.getGoodsVo(book.goodsId) is not { } item || trump.Level < item.lvl) return false;
        // The first number in the book's other field is the id of its skill, and that skill's key
        // is the attribute it raises. If the skill is not found, 0 is used.
        var raised = data.Find<SysSkillBaseVo>((uint)StringUtils.GetArrayStringToInt(item.other).FirstOrDefault())?.key ?? 0;
        return (trump.AttType, (PropertyConst)raised) is not ((AttType.phy, PropertyConst.hurt_m) or (AttType.mag, PropertyConst.hurt_p));
    }

    private void ShowChosen(PGoods? book)
    {
        curSelctbookId = book?.id ?? 0;
        skillChoicePanel.SetActive(false);
        spAdd.SetActive(book == null);
        addSkillItem.SetActive(book != null);
        addSkillItem.ShowQuietly(book);
        // Set after the book is shown, so that the slot says 1 and not the size of the stack.
        addSkillItem.setItemCount(1);
        txtDesc.Text = book == null ? $"[ffffff]{Word("TrumpSkillView_1200")}[-]" : NameOf(book);
    }
}
