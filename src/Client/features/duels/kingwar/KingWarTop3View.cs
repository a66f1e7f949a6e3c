namespace com.game.module.KingWar;

/// <summary>This world's finalists, who are to be cheered; or the best three of the finals.</summary>
public enum KingWarTop3Type { rank, finals }

/// <summary>Three fighters side by side. Flowers for a finalist make its blows harder.</summary>
public sealed partial class KingWarTop3View : WindowView<KingWarTop3View>
{
    private const float Whole = 10000;

    [Child("label")] private Label txtDesc;
    [Child] private SceneObject nobody;
    [Child("top3/{0}", 3, From = 1)] private SceneObject[] parentList;

    private KingWarTop3Type type;

    public override string url => "UI/KingWar/KingWarTop3View.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    private static KingWarMode Mode => KingWarMode.Instance;

    private bool IsCheering => type == KingWarTop3Type.rank;

    public void OpenView(KingWarTop3Type type)
    {
        this.type = type;
        OpenView();
    }

    public void SetModeVisible(bool boo)
    {
        if (!IsOpened || !isInited) return;
        foreach (var slot in parentList) slot.Find("modeContainer")!.SetActive(boo);
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ShowSlots, KingWarMode.UPDATE_CODE_17, KingWarMode.UPDATE_CODE_20);
        WhileOpen.Listen(Mode, ShowCheers, KingWarMode.UPDATE_CODE_18);
    }

    protected override void HandleAfterOpenView()
    {
        SetModeVisible(true);
        for (var slot = 0; slot < parentList.Length; slot++) Show(slot, null);
        txtDesc.Text = IsCheering ? Word("KingWarTop3View.DoubleCharm") : "";
    }

    protected override void AskServer()
    {
        if (IsCheering) KingWarControl.Instance.request17();
        else KingWarControl.Instance.request20();
    }

    private void ShowSlots()
    {
        var roles = IsCheering ? Mode.CheerInfo.list.ConvertAll(static one => one.role) : Mode.FinalsTop3Info.list.ConvertAll(static one => one.role);
        for (var slot = 0; slot < parentList.Length; slot++) Show(slot, roles.ElementAtOrDefault(slot));
        nobody.SetActive(roles.Count == 0);
        ShowCheers();
    }

    private void ShowCheers()
    {
        if (!IsCheering) return;
        foreach (var (slot, finalist) in parentList.Zip(Mode.CheerInfo.list))
            slot.Get<Label>("desc")!.Text = Word("KingWarTop3View_100", finalist.flower, finalist.hurtAdd / Whole);
    }

    private void Show(int index, PKwFinalRole? role)
    {
        var slot = parentList[index];
        var (stage, button) = (slot.Get<ModelStage>("modeContainer")!, slot.Get<Button>("btn")!);
        slot.Get<Label>("desc")!.Text = "";
        slot.Get<Label>("top/name")!.Text = Verbatim(role?.name);
        slot.Get<Label>("top/fightValue")!.Text = role == null ? "" : Word("KingWarTop3View_200") + role.fight;
        slot.Get<Sprite>("title")!.ShowTitle(role == null || IsCheering ? 0 : GameConst.title_kingwarTop1 + (uint)index);
        button.SetActive(role != null && IsCheering);
        stage.Clear();
        if (role == null) return;
        stage.ShowFighter(role.job, role.weaponId, role.weaponStar, role.fashionId, role.fashionStar, role.wing, role.wingAwakeLevel);
        var isMe = role.id == MeVo.instance.Id;
        button.label!.Text = Word(isMe ? "KingWarTop3View_300" : "KingWarTop3View_400");
        button.onClick = _ =>
        {
            if (isMe) ChatView.Instance.SendOn(ChatType.World, Word("KingWarTop3View_500"));
            else if (role.id != 0) FlowerView.Instance.OpenView(role.id);
        };
    }
}
