namespace com.game.module.AutoKill;

/// <summary>Lets the host of a night watch call more friends, and tells who has come.</summary>
[InBattle(BattleNode.AutoKill), InTemplate(BattleView.Template, "BattleView/mpak")]
public sealed partial class MPAutomaticKillFight : BattlePanel<MPAutomaticKillFight>
{
    [Child("btn_add")] private Button _btnAdd;

    protected override bool IsItsMap => MapParser.Instance.IsMPAKMap;

    protected override void Init() => _btnAdd.onClick = static _ => MPAutomaticKillView.Instance.OpenView();

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen<bool>(MPAutomaticKillMode.Instance, MPAutomaticKillMode.UPDATE_ISMYCOPYMAP, _btnAdd.SetActive);
        WhileOpen.Listen<List<PMapRole>>(MapMode.Instance, MapMode.ROLE_ENTER, Greet);
        _btnAdd.SetActive(MPAutomaticKillMode.Instance.isMyCopyMap);
    }

    public void HideAdd()
    {
        if (gameObject != null) _btnAdd.SetActive(false);
    }

    [At(Finished.AutoKill)]
    private void EndWatch()
    {
        if (IsItsMap) HideAdd();
    }

    private static void Greet(List<PMapRole> guests)
    {
        if (!MPAutomaticKillMode.Instance.isMyCopyMap) return;
        foreach (var guest in guests) MessageManager.Show($"[09C600]{Verbatim(guest.name)}[-]{Word("MPAutomaticKillFight_100")}");
    }
}
