namespace com.game.module.Battle;

/// <summary>The button of a pet's own skill. Pets cast by themselves, so the skill buttons keep it hidden; a pet's talent sets out from its place.</summary>
[InTemplate(BattleView.Template, "skillbtns/container/jineng/btn_jinent_trump")]
public sealed partial class PetSkillItem : SimpleView
{
    private const int TalentSlot = 3;

    [Child("CD")] private CooldownDial cooldown;

    public Action<uint>? OnClick { get; set; }

    /// <summary>The pet whose cool-down was shown last.</summary>
    public uint petID { get; private set; }

    protected override void Init() => FindInChild<Button>()!.onClick = _ => OnClick?.Invoke(petID);

    public void UpdateCD(PetDisplay petDisplay)
    {
        petID = (uint)petDisplay.Vo!.Id;
        if (petDisplay.Controller?.SkillController is not { } casts) cooldown.Show(0);
        else if (casts._LeftCdTimes[TalentSlot] is > 0 and var left) cooldown.Show(left / casts._TotalCdTimes[TalentSlot], CooldownDial.Begun(left));
        else cooldown.Show(MeVo.instance.CurMp < casts.SkillMpCost[TalentSlot] ? 1 : 0);
    }

    public void UpdateIcon(PetDisplay petDisplay, Atlas? atlas) => petDisplay.Controller?.SkillController?.InitTotalCdTime();
}
