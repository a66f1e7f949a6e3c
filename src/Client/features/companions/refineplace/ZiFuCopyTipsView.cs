using System.Numerics;

namespace com.game.module.RefinePlace;

/// <summary>At the own manor three buttons; at somebody else's the health of all treasures, and how the raid has ended. It also steps the raid.</summary>
[InBattle(BattleNode.RefinePlace), InTemplate(BattleView.Template, "BattleView/ZiFu")]
public sealed partial class ZiFuCopyTipsView : BattlePanel<ZiFuCopyTipsView>
{
    private const float SecondsToLeave = 3;

    [Child("self")] private SceneObject selfUiGo;
    [Child("fight")] private SceneObject fightUigo;
    [Child("self/bottom/btn_defense")] private Button btnDefense;
    [Child("self/bottom/btn_attack")] private Button btnAttack;
    [Child("self/bottom/btn_refine")] private Button btnRefine;
    [Child("self/bottom/btn_refine/tips")] private SceneObject refineTipsGo;
    [Child("self/bottom/btn_defense/tips")] private SceneObject defenseTipsGo;
    [Child("fight/result")] private Label txtResult;
    [Child("fight/topLeft/role")] private SceneObject ownRole;
    [Child("fight/topRight/role")] private SceneObject enemyRole;
    [Child("fight/topLeft/pet")] private RowList petGrid1;
    [Child("fight/topRight/pet")] private RowList petGrid2;

    protected override bool IsItsMap => MapParser.Instance.IsZiFu;
    protected override TopArea TopArea => TopArea.Kept;

    private static ZiFuMode Mode => ZiFuMode.Instance;
    private static ZiFuFightHelpClass Fight => ZiFuFightHelpClass.Instance;

    public override bool TryOpen(BattleView battle)
    {
        if (!base.TryOpen(battle)) return false;
        if (!MapParser.Instance.IsZiFuSelf) return true;
        battle.StopLeftTime();
        battle.timeBarView.setEnble(false);
        return true;
    }

    public override void Update()
    {
        Fight.Update();
        refineTipsGo.SetActive(Mode.ShowTips);
        defenseTipsGo.SetActive(Mode.showDefenseTips);
        if (!fightUigo.ActiveSelf) return;
        for (var i = 0; i < petGrid2.Count; i++) ((RaiderRow)petGrid2[i]).ShowHealth();
        UpdateMePetHP();
    }

    public void showFightInfo()
    {
        if (Mode.enemyPlayerVo is not { } enemy) return;
        ShowSide(ownRole, petGrid1, MeVo.instance);
        ShowSide(enemyRole, petGrid2, enemy);
        for (var i = 0; i < petGrid1.Count; i++)
        {
            var row = (RaiderRow)petGrid1[i];
            row.OnClick(() => setCameraFollow(row));
            if (row.Pet.Id == Fight.cameraFollowPetId) petGrid1.Selected = i;
        }
    }

    public void openResultView(bool win)
    {
        txtResult.Text = Word(win ? "ZiFuCopyTipsView_200" : "ZiFuCopyTipsView_300");
        txtResult.Object.SetActive(true);
        TweenUtils.AddTweenScaleComponent(txtResult.Object, new(3), Vector3.One, 0.2f, run: true);
        WhileOpen.After(SecondsToLeave, Leave);
    }

    public void onBtnQuitClick(SceneObject? go) => CopyMode.Instance.ApplyQuitCopy();

    /// <summary>The furnace has been placed: a script may hang something over it.</summary>
    public void followTopInfoUi() { }

    protected override void Init()
    {
        btnDefense.onClick = static _ => ZiFuLogView.Instance.OpenView();
        btnAttack.onClick = static _ => ZiFuAttackView.Instance.OpenView();
        btnRefine.onClick = static _ => ZiFuView.Instance.OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        var isRaid = MapParser.Instance.IsZiFuFight;
        selfUiGo.SetActive(!isRaid);
        fightUigo.SetActive(isRaid);
        txtResult.Object.SetActive(false);
        if (isRaid) showFightInfo(); else followTopInfoUi();
    }

    private static void ShowSide(SceneObject role, RowList pets, PlayerVo side)
    {
        RoleRebornControl.setLvView(side.Level, role, "[FFFFFF]");
        role.Get<Label>("name")!.Text = Verbatim(side.Name);
        role.Get<Sprite>("icon_touxiang")!.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(side.job);
        pets.Show(side.lingBaoList, static (RaiderRow row, TrumpVo pet) => row.Show(pet));
    }

    /// <summary>From a fallen treasure the camera moves on to the first that stands.</summary>
    private void UpdateMePetHP()
    {
        var (firstStanding, followedHasFallen) = (default(RaiderRow), false);
        for (var i = 0; i < petGrid1.Count; i++)
        {
            var row = (RaiderRow)petGrid1[i];
            row.ShowHealth();
            if (row.Pet.CurHp > 0) firstStanding ??= row;
            else followedHasFallen |= row.Pet.Id == Fight.cameraFollowPetId;
        }
        if (followedHasFallen && firstStanding != null) setCameraFollow(firstStanding);
    }

    private void setCameraFollow(RaiderRow row)
    {
        Fight.SetCameraFollowPet(TrumpVo.long2int(row.Pet.Id));
        petGrid1.Selected = row.Index;
    }

    private void Leave()
    {
        onBtnQuitClick(null);
        CloseView();
    }
}

/// <summary>A fighting treasure and its health.</summary>
[InTemplate(BattleView.Template, "BattleView/ZiFu/fight/topLeft/pet/0")]
public sealed partial class RaiderRow : ListRow
{
    [Child] private SceneObject trump;
    [Child("trump/icon")] private Sprite icon;
    [Child] private ProgressBar sld_hp;

    public TrumpVo Pet { get; private set; } = null!;

    public void Show(TrumpVo pet)
    {
        Pet = pet;
        ItemManager.Instance.InitItemToObj(trump, pet.trumpId, 2);
        ShowHealth();
    }

    public void ShowHealth()
    {
        sld_hp.Value = Pet.Hp == 0 ? 0 : (float)Pet.CurHp / Pet.Hp;
        icon.Grey = Pet.CurHp == 0;
    }
}
