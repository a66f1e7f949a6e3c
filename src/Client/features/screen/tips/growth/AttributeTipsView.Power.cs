using System.Numerics;

namespace com.game.module.Tips;

// The hero's power rolls up to its new value, glows, stays a moment and fades. A window has a title and figures that one wants to
// read, so it then lies above the window, beside the purses.
public sealed partial class AttributeTipsView
{
    private const float Beat = 0.1f, Rest = 1;
    private const string Figures = "z_";
    private static readonly Vector3 AboveTheWindow = new(214, 381, 0);

    [Child] private SceneObject power;
    [Child("power/zhanli")] private Label zhanli;
    [Child("power/zhanli/ground")] private SceneObject ground;
    [Child("power/zhanli/gain")] private Label gain;
    [Child("power/zhanli/effect")] private SceneObject m_effobj;

    private PowerRoll? roll;
    private string prefix = "";
    private double nextTime_zl;
    private bool isEffect;

    public void ShowZhanLi(ulong curZl, ulong newZl, string prefix)
    {
        if (newZl <= curZl || gameObject == null) return;
        roll = new(curZl, newZl);
        this.prefix = prefix;
        nextTime_zl = 0;
        zhanli.Transform.LocalPosition = new(-20, -90, 0);
        KeepClearOfWindow();
        zhanli.Alpha = 1;
        zhanli.Object.SetActive(true);
        ShowRoll(roll);
        if (!IsOpened) OpenView();
        SetEffect();
    }

    private bool RollZhanLi()
    {
        if (roll == null) return false;
        KeepClearOfWindow();
        if (Clock.Time < nextTime_zl) return true;
        if (roll.IsThere)
        {
            FadeOut(zhanli);
            FadeAlong();
            if (!zhanli.Object.ActiveSelf) roll = null;
            return roll != null;
        }
        roll.Step();
        ShowRoll(roll);
        nextTime_zl = Clock.Time + (roll.IsThere ? Rest : Beat);
        return true;
    }

    /// <summary>One may open, or close, while the number is shown.</summary>
    private void KeepClearOfWindow()
    {
        power.Transform.LocalPosition = ViewManager.hasOpen ? AboveTheWindow : Vector3.Zero;
        ground.SetActive(ViewManager.hasOpen);
    }

    private void ShowRoll(PowerRoll roll)
    {
        zhanli.Text = VoUtils.ConvertToColorStr($"{prefix}{roll.Shown}", Figures).ToString();
        gain.Text = VoUtils.ConvertToColorStr($"{prefix}+{roll.Gain}", Figures).ToString();
        FadeAlong();
    }

    private void FadeAlong()
    {
        foreach (var part in zhanli.Object.GetAllBelow<Widget>(includeInactive: true)) part.Alpha = zhanli.Alpha;
    }

    private void SetEffect()
    {
        m_effobj.Find("r_effect")?.SetActive(true);
        if (isEffect) return;
        isEffect = true;
        TipEffect.Load("20002", m_effobj, () => isEffect = IsOpened, static glow => glow.Name = "r_effect");
    }
}

/// <summary>A number on its way up: by ones for a small gain, else by ninths and what is left over.</summary>
public sealed class PowerRoll(ulong from, ulong to)
{
    private const ulong Steps = 9;
    private ulong times;

    public ulong Gain { get; } = to - from;
    public ulong Shown => Gain < Steps ? to - Gain + times : times > Steps ? to : to - Gain + times * (Gain / Steps);
    public bool IsThere => Shown >= to;

    public void Step() => times++;
}
