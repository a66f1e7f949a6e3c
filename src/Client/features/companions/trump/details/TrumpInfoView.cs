/*
 * Shows one treasure's head, skills, attributes and model, and offers the actions that fit its
 * owner. OpenView asks TrumpOperationView for the record and builds a preview when there is none;
 * Fill then draws the page from currentTrumpVo. Evolving only sends a request. Changes arrive
 * through OnTreasureChanged, which swaps in the owned record and compares it with trumpVoOld from
 * TrumpMode to show the upgrade view or the attribute tips. TrumpSkillView borrows the head and
 * learned-skill methods for its own page.
 */
using static com.game.consts.PropertyConst;

namespace com.game.module.Trump;

/// <summary>The first page of a treasure's window: its head, skills and attributes, and what can be done with it.</summary>
[InTemplate(TrumpOperationView.Template, "trumpOperation/trumpinfo")]
public sealed partial class TrumpInfoView : BaseView<TrumpInfoView>
{
    private const int LinesInAColumn = 12, LearnedPlaces = 8;
    private const byte PraiseOfATreasure = 2;
    private const string Glow = "30053";

    /// <summary>
    /// Tips for changed attributes are shown in this order, and attributes outside the list get
    /// none.
    /// </summary>
    private static readonly PropertyConst[] ToldWhenChanged = [hp, hit, flex, dodge, crit, hurt_p, hurt_m];

    /// <summary>
    /// Runs once, after the next OpenView, and is then forgotten.
    /// </summary>
    public Action? GuideAfterOpenPetInfoView;

    [Child("left/topleft")] private SceneObject head;
    [Child("left/topleft/skills")] private SceneObject skills;
    [Child("left/bottom")] private SceneObject bottomGo1;
    [Child("left/bottom_2")] private SceneObject bottomGo2;
    [Child("left/bottom_3")] private SceneObject bottomGo3;
    [Child("left/bottom/btn_skill")] private Button btnSkill;
    [Child("left/bottom/btn_trans")] private Button btn_trans;
    [Child("left/bottom/evolve/btn")] private Button btnEvolve;
    [Child("left/bottom/evolve/cost")] private Label evolveCost;
    [Child("left/bottom/evolve/cost/item/icon")] private Sprite evolveIcon;
    [Child("left/bottom/evolve/cost/item/add")] private Button btnStones;
    [Child("left/bottom/upgrade/btn")] private Button btnUpgrade;
    [Child("left/bottom_2/btn_get")] private Button btn_get;
    [Child("right/property/model")] private ModelStage stage;
    [Child("right/property/txt1")] private Label txt1;
    [Child("right/property/txt2")] private Label txt2;
    [Child("right/property/txt3")] private Label txt3;
    [Child("right/property/txt4")] private Label txt4;

    /// <summary>A preview, when the treasure is not owned.</summary>
    private TrumpVo currentTrumpVo = null!;

    /// <summary>
    /// True whenever a record was found, so also for another player's treasure. Code that means the
    /// player's own must check IsOtherPet as well.
    /// </summary>
    private bool curPetIsOwn = true;

    public bool IsOtherPet => TrumpOperationView.Instance.IsOtherPet;

    private PTrump Trump => currentTrumpVo.pTrump!;
    /// <summary>
    /// 0 when the treasure has no SysTrump data.
    /// </summary>
    private uint Stone => currentTrumpVo.SysTrump?.soul_id ?? 0;

    public void OpenView(uint trumpId)
    {
        var known = TrumpOperationView.Instance.getTrumpVo(trumpId);
        // The preview is made with 1, 0 and 0 after the id, and curPetIsOwn turns false with it.
        // Both fields are set before the page opens because Fill draws from them.
        currentTrumpVo = known ?? TrumpLogic.CreateTrumpVo(trumpId, 1, 0, 0);
        curPetIsOwn = known != null;
        OpenView();
        var guide = GuideAfterOpenPetInfoView;
        // Cleared before the call, so that a guide which sets a new one while it runs does not
        // lose it.
        GuideAfterOpenPetInfoView = null;
        guide?.Invoke();
    }

    public void SetTrumpInfo()
    {
        // Exactly one of the three bottoms shows. IsOtherPet decides first, since curPetIsOwn is
        // true for another player's treasure too.
        bottomGo1.SetActive(!IsOtherPet && curPetIsOwn);
        bottomGo2.SetActive(!IsOtherPet && !curPetIsOwn);
        bottomGo3.SetActive(IsOtherPet);
        btnUpgrade.label!.Text = Word("TrumpInfoView_2200");
        evolveCost.Text = Word("TrumpInfoView_200");
        evolveIcon.SetItemIcon(BaseDataMgr.instance.getGoodsVo(Stone)?.icon ?? 0);
        btnEvolve.SetActive("hhhd", TrumpLogic.CanEvolve(Trump));
        btnUpgrade.SetActive("hhhd", TrumpLogic.CanTrain(Trump));
        setTrumpHeadInfo(head, currentTrumpVo);
        if (curPetIsOwn) setBaseSkill(skills, currentTrumpVo);
        else skills.ShowSkills(currentTrumpVo, tell: static (skill, place) => TrumpSkillTips.Instance.ShowNormalSkill3Tips(skill.skillInfo, place, 0, 0));
        TrumpLogic.calcTrumpAllProperty(currentTrumpVo);
        ShowAttributes(currentTrumpVo.Attributes());
    }

    /// <summary>Also for the heads of the other pages.</summary>
    public void setTrumpHeadInfo(SceneObject parent, TrumpVo trumpVo)
    {
        // A parent must have head, head/pzk, name and fightvalue, or this throws. The buttons
        // btn_property and btn_follow are optional.
        ItemManager.Instance.InitItemToObj(parent.Find("head")!, trumpVo.trumpId, TrumpWords.AsTreasure);
        parent.Get<Sprite>("head/pzk")!.SpriteName = TrumpLogic.GetTrumpColorBorder(0);
        parent.Get<Label>("name")!.Text = TrumpLogic.GetPetName(0, trumpVo.Name, true);
        parent.Get<Label>("fightvalue")!.Text = Word("TrumpInfoView_2500") + trumpVo.fight;
        parent.Get<Button>("btn_property")?.onPress = (_, isDown) => ShowPropertyTips(trumpVo, isDown);
        if (parent.Get<Button>("btn_follow") is not { } follow) return;
        follow.SetActive(!IsOtherPet);
        follow.label!.Text = Word(Follows(trumpVo) ? "TrumpListView_100" : "TrumpListView_200");
        follow.onClick = _ =>
        {
            // Ownership and following are looked up at the moment of the click. If treasure 7 is
            // out, 0 is sent to call it back; otherwise 7 is sent.
            if (TrumpMode.Instance.IsOwnTrumpById(trumpVo.trumpId)) TrumpChoiceControl.Instance.PetFollow(Follows(trumpVo) ? 0 : trumpVo.trumpId);
        };
    }

    public void setBaseSkill(SceneObject parent, TrumpVo trumpVo)
    {
        if (curPetIsOwn) parent.ShowSkills(trumpVo);
    }

    /// <summary>The client is not told what a treasure has learned.</summary>
    public void setLearnedSkill(SceneObject parent, TrumpVo trumpVo)
    {
        // Removes the click handlers from the places named 1 to 8, passing over those that the
        // parent lacks.
        for (var place = 1; place <= LearnedPlaces; place++) parent.Get<UIWidgetContainer>($"{place}")?.onClick = null;
    }

    /// <summary>Lets a widget glow, in place of any glow that it had.</summary>
    public void loadEffect(SceneObject parent) => Sparkle.Play(parent, Glow);

    public string setTextColor(string str1, string str2) => ColorUtils.SetTextColor(str1, str2, "", "");

    public void onClickParise() =>
        ChatControl.Instance.ReqParise(currentTrumpVo.PlayerRoleId is not 0 and var owner ? owner : MeVo.instance.Id, PraiseOfATreasure, Trump.trumpId);

    public override void RegisterUpdateHandler() => WhileOpen.Listen(TrumpMode.Instance, (_, code) => OnTreasureChanged(code));

    protected override void Init()
    {
        btnSkill.onClick = _ => TrumpSkillView.Instance.OpenView(Trump.trumpId);
        // Both buttons read Stone when clicked, so they follow currentTrumpVo after it has been
        // replaced.
        btnStones.onClick = btn_get.onClick = _ => GoodsGuideToGetView.Instance.OpenTheView(Stone);
        btnEvolve.onClick = _ => Evolve();
        btnUpgrade.onClick = _ =>
        {
            // The same test lights the mark on this button in SetTrumpInfo. When it fails, the
            // quick-buy panel opens instead.
            if (TrumpLogic.CanTrain(Trump)) TrumpTuPoView.Instance.OpenView(currentTrumpVo);
            else CommonMode.Instance.OpenPanel(UIGuideConst.UI_FAST_BUY);
        };
        btn_trans.onClick = _ =>
        {
            if (RoleRebornMode.GetReborn(MeVo.instance.Level) == 0) ErrorCodeManager.ShowError(Word("TrumpInfoView_3400"));
            else TrumpRebirthView.Instance.OpenView(Trump.trumpId);
        };
    }

    protected override void Fill()
    {
        SetTrumpInfo();
        stage.ShowTreasure(currentTrumpVo);
    }

    private static bool Follows(TrumpVo trump) => LingBaoGroupMode.Instance.IsOut(trump.trumpId);

    private static void ShowPropertyTips(TrumpVo trump, bool isDown)
    {
        var card = TrumpOperationView.Instance.propertyTipsGo;
        // Sorted by the number of the attribute. With 15 lines, 12 go to the first column and 3 to
        // the second, which takes however many remain.
        var lines = trump.Told().OrderBy(static one => one.Key).Select(static one => Written(one.Key, one.Value) + "\n").ToList();
        card.SetActive(isDown);
        card.Get<Label>("window/txt1")!.Text = string.Concat(lines.Take(LinesInAColumn));
        card.Get<Label>("window/txt2")!.Text = string.Concat(lines.Skip(LinesInAColumn));
    }

    private static string Written(PropertyConst attribute, ulong value) => VoUtils.PlainAttribute((int)attribute, value, "：", needHitBase: true);

    private void Evolve()
    {
        // The checks run from the outside in: first the feature must be open, then this treasure
        // must be able to evolve. Only then is a request sent.
        if (!OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_TRUMP_EVOLVE, true)) return;
        if (!TrumpLogic.CanEvolve(Trump))
        {
            MessageManager.Show(Word("TrumpInfoView_1100"));
            // Leads the player to the first item listed for the present star. Without star data or
            // with an empty list, only the message is shown.
            if (TrumpLogic.GetSysTrumpStarByID((int)Trump.trumpId, Trump.star)?.goods is [var item, ..]) GoodsGuideToGetView.Instance.OpenTheView((uint)item);
            return;
        }
        SendOnce(Module_38.write_38_3(Trump.trumpId, 0, 0));
    }

    private void ShowAttributes(Dictionary<PropertyConst, ulong> sum)
    {
        // An attribute missing from the sum is written as 0, so the lines keep their places for
        // every treasure.
        txt1.Text = Column(hp, hit, crit);
        txt2.Text = $"{Word("RolePropView.wugongji")}：{sum.GetValueOrDefault(att_p_min)}-{sum.GetValueOrDefault(att_p_max)}\n{Column(hurt_p, hurt_final)}";
        txt3.Text = Column(ratio_fire_wall, ratio_thunder, ratio_ice_frost);
        txt4.Text = Column(hurt_fire_wall, hurt_thunder, hurt_ice_frost);

        string Column(params PropertyConst[] attributes) => string.Join("\n", attributes.Select(one => Written(one, sum.GetValueOrDefault(one))));
    }

    private void OnTreasureChanged(int code)
    {
        // Another player's treasure is left alone, and so is a preview until the player owns that
        // treasure. From then on the page works with the owned record.
        if (IsOtherPet || TrumpMode.Instance.GetTrumpById(Trump.trumpId) is not { } owned) return;
        currentTrumpVo = owned;
        curPetIsOwn = true;
        // May be null. TrumpEvloveUpView then does not open, and the Id check below ends the
        // method, because null equals no id.
        var before = TrumpMode.Instance.trumpVoOld;
        if (code == TrumpMode.UpEvloveTrump) TrumpEvloveUpView.Instance.OpenView(before, TrumpEvloveUpView.Type.UpStar);
        if (code == TrumpMode.UpQualityTrump) TrumpEvloveUpView.Instance.OpenView(before, TrumpEvloveUpView.Type.UpQuality);
        // The old record may belong to a different treasure, and comparing the two would give
        // meaningless differences.
        if (code != TrumpMode.UpdatedTrump || before?.Id != owned.Id) return;
        var (now, old) = (owned.Attributes(), before.Attributes());
        // Both values are cast to long before subtracting, because ulong would wrap: a fall from
        // 100 to 90 must give -10.
        foreach (var attribute in ToldWhenChanged)
            AttributeTipsView.Instance.ShowAttributeTips((int)attribute, (long)now.GetValueOrDefault(attribute) - (long)old.GetValueOrDefault(attribute), default);
    }
}
