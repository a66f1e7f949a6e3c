using System.Numerics;

namespace com.game.module.Activities;

// The bar of the day's liveness, and the chests along it.
public sealed partial class ExperienceView
{
    [Child("daily/liveness")] private ProgressBar livenessBar;
    [Child("daily/liveness/background")] private Sprite barGround;
    [Child("daily/items")] private RowList chests;
    [Child("daily/lab_liveness")] private Label lab_liveness;
    [Child("daily/lab_coin")] private Label lab_coin;
    [Child("daily/btn_shop")] private Button btn_shop;

    /// <summary>The bar is full at the last chest.</summary>
    private static float allLivenessNum => Mode.ls is [.., var last] ? last.unikey : 1;

    /// <summary>A guide that points at the chest keeps it as it is until it has gone.</summary>
    private void OnChestClaimed()
    {
        const float afterTheGuide = 0.02f;
        var isStillOpen = WhileOpen.Ticket();
        if (GuideView.Existing is not { IsOpened: true }) ShowChests();
        else GuideScriptManager.Instance.GuideCloseCallBack = () =>
        {
            if (isStillOpen()) WhileOpen.After(afterTheGuide, ShowChests);
        };
    }

    private void ShowChests() => chests.Show(Mode.ls, (LivenessChest marker, SysLivenessVo chest) =>
    {
        marker.Transform.LocalPosition = marker.Transform.LocalPosition with { X = barGround.Width * (chest.unikey / allLivenessNum - 0.5f) };
        marker.Fill(chest);
    });
}

/// <summary>A chest on the bar: locked it shows what is inside, reached it glows and throbs until it is claimed.</summary>
[InTemplate(ExperienceView.Template, "daily/items/0")]
public sealed partial class LivenessChest : ListRow
{
    private static readonly ButtonEffect.Look Glow = new(EffectId.UI_LuckWand, new(30, 10, 0), "r_effect");

    [Child] private Sprite icon;
    [Child] private Label label;

    public void Fill(SysLivenessVo chest)
    {
        var mode = ExperienceMode.Instance;
        var isClaimed = mode.IsClaimed(chest);
        var canClaim = mode.CanClaim(chest);
        var pair = Index / 2;
        Object.Name = $"{chest.unikey}";
        label.Text = chest.unikey + Word("ExperienceView_100");
        icon.SpriteName = $"fb_box{pair + 1}{(isClaimed ? "_2" : "")}";
        (icon.Width, icon.Height) = isClaimed ? (62 + 5 * pair, 54 + 5 * pair) : (53 + 5 * pair, 43 + 5 * pair);
        Object.GetOrAdd<ButtonEffect>().Set(canClaim, Glow);
        Throb(canClaim);
        OnClick(() =>
        {
            if (mode.CurLivenessValue < chest.unikey) HuoYueTipsView.Instance.OpenView(chest);
            else if (canClaim) ExperienceControl.Instance.GetReward((ushort)chest.unikey);
            else MessageManager.Show(Word("ExperienceView_700"));
        });
    }

    private void Throb(bool isOn)
    {
        var tween = icon.Object.GetOrAdd<ScaleTween>();
        tween.To = new(1.14f, 1.14f, 1);
        tween.Duration = 0.5f;
        tween.Style = PlayStyle.PingPong;
        tween.Enabled = isOn;
        if (isOn) tween.PlayForward(); else icon.Transform.LocalScale = Vector3.One;
    }
}
