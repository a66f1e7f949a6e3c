namespace com.game.module.FightAwake;

// The player may look at every stage reached and at the next one, and choose which of them answers the call.
public sealed partial class FightAwakeView
{
    [Child("left/roleBg")] private ModelStage figure;
    [Child("left/name/jieshu")] private Label stageName;
    [Child("left/btn_leftthing")] private Button btn_left;
    [Child("left/btn_rightthing")] private Button btn_right;
    [Child("left/btn_equip")] private Button btn_equip;
    [Child("left/btn_equip/label")] private Label choice;
    [Child("left/skill/Grid/item")] private SceneObject skill;
    [Child("left/normalskill/Grid")] private SceneObject passives;

    /// <summary>The stage on show, counted from 1.</summary>
    private int viewed;

    private static int Chosen => HasBegun ? Mode.m_CurFightSpiritInfo!.activeLvl : 1;

    private static void ShowSkill(SceneObject slot, uint id, bool isAwake)
    {
        if (BaseDataMgr.instance.GetDataById<SysSkillBaseVo>(id) is not { } row) return;
        var icon = slot.Get<Sprite>("icon")!;
        icon.SpriteName = $"{row.icon}";
        icon.Grey = !isAwake;
        slot.Get<Label>("lv")!.Text = isAwake ? row.name : "";
        slot.Get<Button>()!.onClick = _ => TrumpSkillTipsView.Instance.OpenView(id, isNormal: true, isAwake);
    }

    private void WireBrowsing()
    {
        btn_left.onClick = _ => Browse(viewed - 1);
        btn_right.onClick = _ => Browse(viewed + 1);
        btn_equip.onClick = _ => FightAwakeControl.Instance.SpiritChoose((byte)viewed);
    }

    private void Browse(int level)
    {
        var farthest = Math.Min(Shown.Stage + 1, Mode.LastStage);
        level = Math.Clamp(level, 1, farthest);
        if (present == null || Mode.GetSysFightAwakeVo((uint)level) is not { } row) return;
        if (level != viewed || figure.Display == null) figure.ShowSpirit(row);
        viewed = level;
        btn_left.SetActive(level > 1);
        btn_right.SetActive(level < farthest);
        stageName.Text = ColorUtils.GetEquipColor(row.color, row.name);
        ShowSkill(skill, row.skill, isAwake: true);
        ShowChoice();
        var shown = FightAwakeMode.StageOf(row);
        ShowAttributes(present, shown);
        ShowProgress(present, shown);
    }

    private void ShowChoice()
    {
        btn_equip.SetActive(viewed != 0 && viewed <= Mode.Now.Stage);
        btn_equip.isEnabled = viewed != Chosen;
        choice.Text = Word(viewed != Chosen ? "FightAwakeView_400" : "FightAwakeView_300");
    }

    private void ShowPassives()
    {
        var pairs = Mode.GetSysFightAwakeVo((uint)Shown.Stage)!.passive_skill;
        foreach (var (i, slot) in passives.Children.Index())
        {
            slot.SetActive(i < pairs.Length);
            if (pairs.ElementAtOrDefault(i) is [var id, var flag, ..]) ShowSkill(slot, (uint)id, isAwake: flag != 0);
        }
    }
}
