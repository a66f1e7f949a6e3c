namespace com.game.module.RefinePlace;

/// <summary>Who has raided the player's manor, and whose the player has. Only the first of the two logs comes in pages.</summary>
[Guide(UIGuideConst.UI_GUIDE_ZIFU_LOG)]
public sealed partial class ZiFuLogView : WindowView<ZiFuLogView>
{
    [Child("window/btn_close")] private Button btn_close;
    [Child("window/menu/ckb_defense")] private Toggle togDefense;
    [Child("window/menu/ckb_attack")] private Toggle togAttack;
    [Child("window/bg/title_bg/title")] private Label txtTitle;
    [Child("window/petfightvalue")] private Label txtPetFightValue;
    [Child("window/petcount")] private Label txtPetCount;
    [Child("window/btn_set_pet")] private Button btnSetPet;
    [Child("window/right/ScrollView/Grid")] private RowList grid;
    [Child("window/role")] private SceneObject role;

    private ZiFuRoleItemView roleItemView = null!;
    private TabHost tabs = null!;

    public override string url => "UI/ZiFu/ZiFuLogView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    public bool isDefense => tabs.Current == 0;

    private ZifuLogInfoMsg_60_12 Shown => isDefense ? ZiFuMode.Instance.zifuDefenseLog : ZiFuMode.Instance.zifuAttackLog;
    private TRUMP_GROUP_TYPE Group => isDefense ? TRUMP_GROUP_TYPE.ZiFuDefense : TRUMP_GROUP_TYPE.ZiFuAttack;

    protected override void Init()
    {
        roleItemView = new(role, ZifuRoleItemType.attackLog);
        btn_close.onClick = _ => CloseView();
        btnSetPet.onClick = _ => ChoosePets();
        tabs = new TabHost(WhileOpen, txtTitle, new(togDefense, new(onTogChange), "ZiFuLogView_300"), new(togAttack, new(onTogChange), "ZiFuLogView_400"));
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(ZiFuMode.Instance, DataUpdated);

    public override void DataUpdated(object sender, int code)
    {
        if (code == (isDefense ? ZiFuMode.UPDATE_CODE_4 : ZiFuMode.UPDATE_CODE_5)) updateGrid(resetPosition: Shown.page == 1);
    }

    protected override void HandleAfterOpenView() => tabs.Show(togDefense);

    private void onTogChange()
    {
        ZiFuControl.Instance.requestLog(isDefense ? ZiFuLogType.defense : ZiFuLogType.attack, 1);
        if (isDefense) ZiFuControl.Instance.sendDefenseTips();
        role.SetActive(false);
        btnSetPet.label!.Text = Word(isDefense ? "ZiFuLogView_100" : "ZiFuLogView_200");
        updateGrid(resetPosition: true);
        updatePetInfo();
    }

    protected override void Fill()
    {
        var log = Shown;
        grid.Show(log.info, Fill, more: isDefense && log.page < log.pageSum ? () => ZiFuControl.Instance.requestLog(ZiFuLogType.defense, (byte)(log.page + 1)) : null);
    }

    private void updateGrid(bool resetPosition)
    {
        Fill();
        if (Shown.info is []) role.SetActive(false);
        else if (resetPosition)
        {
            grid.ScrollToStartIfNew();
            showRoleInfo(0);
        }
    }

    private void Fill(ListRow row, PZifuLog entry)
    {
        var other = entry.attackInfo;
        var isLost = entry.type is 1 or 2;
        var hasGoods = entry.type is 1 or >= 3;
        row.Text("name", Verbatim(other.name));
        row.Text("guild", other.guildName == "" ? "" : $"[FED600]{Word("ZiFuDefenseView_400", Verbatim(other.guildName))}[-]");
        row.Text("time", TimeUtil.GetElapesdTimeDesc(entry.time));
        row.Text("result",
            $"{(isLost ? "[FF0001]" : "[09C600]")}{Word(isDefense ? "ZiFuLogView_700" : "ZiFuLogView_800")}{Word(isLost ? "ZiFuLogView_900" : "ZiFuLogView_1000")}[-]");
        row.Show("lost", !hasGoods);
        row.Get<RewardStrip>("items").Show(hasGoods ? entry.robbedReward.Take(3) : []);
        row.OnClick(() => showRoleInfo(row.Index));
    }

    private void showRoleInfo(int entry)
    {
        grid.Selected = entry;
        roleItemView.updateView(Shown.info[entry].attackInfo, isDefense ? ZifuRoleItemType.defenseLog : ZifuRoleItemType.attackLog);
    }

    private void ChoosePets()
    {
        TrumpListView.Instance.OpenToSelectPet(Group, updatePetInfo);
        UIGuideConst.openByUIGuideID(UIGuideConst.UI_TRUMP_LIST_VIEW);
    }

    private void updatePetInfo()
    {
        var rows = ZiFuFightHelpClass.FormationOf(Group).GetLingBaoVOList();
        txtPetFightValue.Text = $"{Word(isDefense ? "ZiFuDefenseView_100" : "ZiFuLogView_500")}[FED600]{rows.Sum(static row => (long)row.getFight())}[-]";
        txtPetCount.Text = $"{Word(isDefense ? "ZiFuDefenseView_200" : "ZiFuLogView_600")}[FED600]{rows.Count(static row => row.lingbaoID != 0)}/{ZiFuMode.MostPets}[-]";
    }
}
