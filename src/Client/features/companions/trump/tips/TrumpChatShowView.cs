namespace com.game.module.Trump;

/// <summary>A treasure that another player has shown in the chat. It opens on the face with the model; the other one has only the head.</summary>
public sealed partial class TrumpChatShowView : WindowView<TrumpChatShowView>
{
    private const int SkillSlots = 4, EquipmentSlots = 5;

    /// <summary>All three are set before it opens.</summary>
    public PTrump trump = null!;
    public TrumpVo trumpModelVo = null!;
    public SysTrumpVo? trumpVo;

    [Child] public SceneObject lingbao, fabao;

    [Child] private SceneObject property, zizhiTips, tipstalent;
    [Child("lingbao/top/name")] private Label lingbaoName;
    [Child("lingbao/centre/fighting/fighting_txt")] private Label lingbaoFighting;
    [Child("lingbao/show/modelContianer")] private ModelStage modelContainer;
    [Child("fabao/top/name")] private Label trumpName;
    [Child("fabao/centre/fighting/fighting_txt")] private Label trumpFighting;
    [Child("fabao/head/icon")] private Sprite itemIcon;
    [Child("bottom/btn_show")] private Button btn_show;

    public override string url => "UI/Trump/TrumpChatTipsview.assetbundle";

    public void OpenView(PTrump trump, ulong owner)
    {
        this.trump = trump;
        trumpModelVo = TrumpLogic.CreateTrumpVo(trump, owner);
        trumpVo = trumpModelVo.SysTrump;
        OpenView();
    }

    /// <summary>Fills the face with the head, for whoever turns to it.</summary>
    public void ShowTrumpMsg()
    {
        trumpName.Text = trumpModelVo.Name ?? "";
        trumpFighting.Text = $"{trump.fightPoint}";
        itemIcon.SetItemIcon(trumpVo?.head_pic.FirstOrDefault() ?? 0, SlotParts.Placeholder);
    }

    public void ShowProperty()
    {
        property.SetActive(!property.ActiveSelf);
        if (!property.ActiveSelf) return;
        var page = new TrumpPropertyView();
        page.initView(property, zizhiTips);
        page.SetPetProperty(trumpModelVo);
    }

    protected override void Init()
    {
        foreach (var face in (SceneObject[])[lingbao, fabao]) face.Get<Button>("btn_close")!.onClick = _ => CloseView();
        btn_show.onClick = _ => ShowProperty();
        TrumpSkillTips.Instance.init(tipstalent);
    }

    protected override void HandleAfterOpenView()
    {
        lingbao.SetActive(true);
        fabao.SetActive(false);
        lingbaoName.Text = trumpModelVo.Name ?? "";
        lingbaoFighting.Text = $"{trump.fightPoint}";
        modelContainer.ShowTreasure(trumpModelVo);
        showEquip();
        for (var place = 0; place < SkillSlots; place++) ShowSkill(FindChild($"bottom/jineng/{place + 1}")!, place);
    }

    /// <summary>The client is not told what a treasure wears.</summary>
    private void showEquip()
    {
        for (var place = 1; place <= EquipmentSlots; place++)
        {
            var slot = FindInChild<ItemContainer>($"bottom/zhuanbei/{place}")!;
            slot.Clear();
            slot.SetActive("Label", true);
        }
    }

    /// <param name="place">0 for the talent.</param>
    private void ShowSkill(SceneObject slot, int place)
    {
        var learned = trumpModelVo.normalSkillList.ElementAtOrDefault(place - 1) is { isOpen: true } open ? open : null;
        TrumpLogic.setSkillItem(place == 0 ? trumpModelVo.Talent() : learned?.skillInfo, slot, isGray: false, isLock: false);
        slot.Find("Label")!.SetActive(place != 0 && learned == null);
        slot.Get<UIWidgetContainer>()!.onPress = (_, isDown) =>
        {
            var tips = TrumpSkillTips.Instance;
            if (!isDown) tips.CloseView();
            else if (place == 0) tips.ShowTalentSkillTips(trumpModelVo, 0, 0);
            else if (learned != null) tips.ShowNormalSkillTips(learned, place, 0, 0);
        };
    }
}
