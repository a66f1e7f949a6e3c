using System.Numerics;

namespace com.game.module.Battle;

/// <summary>One round button of the cluster: its picture and, where it has them, its cool-down, padlock and the marks of a chain.</summary>
public sealed class SkillButton : Component
{
    public const int Marks = 3;

    private static readonly Color Disabled = new(0.2f, 0.2f, 0.2f, 0.5f);

    public Button Button => field ??= Get<Button>()!;
    public Sprite Icon => field ??= Object.Get<Sprite>("icon")!;
    public CooldownDial Dial => field ??= Object.Get<CooldownDial>("CD")!;

    /// <summary>Its skill is learnt, and the player old enough for it.</summary>
    public bool CanUse { get; private set; }

    /// <summary>The pointer could press it.</summary>
    public bool IsLive => Object.ActiveInWorld && Button.isEnabled;

    /// <summary>Where the template has it.</summary>
    public Vector3 Home { get; private set; }

    protected override void OnCreate() => Home = Transform.LocalPosition;

    public void ShowSkill(SysSkillBaseVo? skill, bool canUse, int opensAt)
    {
        CanUse = canUse;
        if (skill != null) Icon.SpriteName = $"{skill.icon}";
        Icon.Color = canUse ? ColorConst.WHITE_COLOR : ColorConst.GRAY_COLOR;
        if (canUse) Button.isEnabled = true; // the tutorial may have switched it off while it was locked
        ShowLock(!canUse);
        Object.Get<Label>("lock/Label")!.Text = $"Lv.{opensAt}";
        Object.SetActive(true);
    }

    public void ShowLock(bool isLocked) => Object.Find("lock")?.SetActive(isLocked);

    public void ShowEnabled(bool isEnabled)
    {
        Button.isEnabled = isEnabled;
        Icon.Color = isEnabled ? Color.White : Disabled;
    }

    /// <summary>Lights the marks up to this one; with none, they go.</summary>
    public void ShowChain(int? last)
    {
        for (var i = 0; i < Marks; i++)
        {
            Object.Find($"use{i + 1}")?.SetActive(last != null);
            Object.Find($"use{i + 1}/used")?.SetActive(i <= last);
        }
    }
}
