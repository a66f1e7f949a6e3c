/*
 * Shows one treasure with its name, fighting strength, model and four skill slots. OpenView stores
 * the record before the window opens, because the later steps read it without a null check. A
 * press on a slot shows its tips and letting go closes them.
 */
namespace com.game.module.Trump;

/// <summary>A treasure that another player has shown in the chat.</summary>
public sealed partial class TrumpChatShowView : BaseView<TrumpChatShowView>
{
    private const int SkillSlots = 4;

    [Child] private Button btn_close;
    [Child] private SceneObject property, zizhiTips, tipstalent;
    [Child("lingbao/top/name")] private Label lingbaoName;
    [Child("lingbao/centre/fighting/fighting_txt")] private Label lingbaoFighting;
    [Child("lingbao/show/modelContianer")] private ModelStage modelContainer;
    [Child("bottom/btn_show")] private Button btn_show;

    private TrumpVo trumpModelVo = null!;

    public override string url => "UI/Trump/TrumpChatTipsview.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;

    public void OpenView(PTrump trump, ulong owner)
    {
        trumpModelVo = TrumpLogic.CreateTrumpVo(trump, owner);
        OpenView();
    }

    public void ShowProperty()
    {
        // The button works as a switch: a second press hides the panel again.
        property.SetActive(!property.ActiveSelf);
        var page = new TrumpPropertyView();
        page.initView(property, zizhiTips);
        page.SetPetProperty(trumpModelVo);
    }

    protected override void Init()
    {
        btn_close.onClick = _ => CloseView();
        btn_show.onClick = _ => ShowProperty();
        TrumpSkillTips.Instance.init(tipstalent);
    }

    protected override void HandleAfterOpenView()
    {
        (lingbaoName.Text, lingbaoFighting.Text) = (trumpModelVo.Name ?? "", $"{trumpModelVo.pTrump!.fightPoint}");
        modelContainer.ShowTreasure(trumpModelVo);
        // Places count from 0 but the slots are named from 1, so place 0, the talent, goes to slot
        // "1" and place 3 to slot "4".
        for (var place = 0; place < SkillSlots; place++) ShowSkill(FindChild($"bottom/jineng/{place + 1}")!, place);
    }

    /// <param name="place">0 for the talent.</param>
    private void ShowSkill(SceneObject slot, int place)
    {
        // Normal skills start at place 1, hence the minus 1. For the talent the index is -1, which
        // ElementAtOrDefault answers with null. A skill that is not open counts as not learned and
        // leaves its slot empty.
        var learned = trumpModelVo.normalSkillList.ElementAtOrDefault(place - 1) is { isOpen: true } open ? open : null;
        var skill = place == 0 ? BaseDataMgr.instance.Find<SysSkillBaseVo>(trumpModelVo.talentSkill) : learned?.skillInfo;
        TrumpLogic.setSkillItem(skill, slot, false, false);
        slot.Find("Label")!.SetActive(skill == null);
        slot.Get<UIWidgetContainer>()!.onPress = (_, isDown) =>
        {
            var tips = TrumpSkillTips.Instance;
            // Letting go closes the tips even where the press showed none, as on a slot without a
            // learned skill.
            if (!isDown) tips.CloseView();
            else if (place == 0) tips.ShowTalentSkillTips(trumpModelVo, 0, 0);
            else if (learned != null) tips.ShowNormalSkillTips(learned, place, 0, 0);
        };
    }
}
