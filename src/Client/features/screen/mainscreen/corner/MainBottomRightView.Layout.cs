namespace com.game.module.main;

// Which buttons the menu has, where they stand, and how it comes and goes.
public sealed partial class MainBottomRightView
{
    private const float Pitch = 55, AwayY = -150;

    /// <summary>Where the last button stands: beside the toggle, however few there are.</summary>
    private const float LastX = 350;

    private readonly List<MenuButton> _openedButtons = [];

    public bool IsHideIcon { get; private set; } = true;

    private static bool HasMainTask => TaskModel.Instance.CurrentMainTaskVo != null;

    /// <summary>Back to the fighting layout.</summary>
    public void reset()
    {
        if (gameObject == null) return;
        if (IsHideIcon) Slide.AtOnce(() => HideIcons(true)); // or what is gone already would flash up to slide away
        else HideIcons(true);
    }

    public void QuickHideIcons(bool isHide)
    {
        if (gameObject != null) Slide.AtOnce(() => btnHide.Value = isHide);
    }

    /// <summary>The back key lowers the menu. False if it is not up.</summary>
    public static bool GoBack()
    {
        if (Existing is not { IsHideIcon: false } menu) return false;
        menu.HideIcons(true);
        return true;
    }

    public void onBtnHide(bool state)
    {
        if (state != IsHideIcon) HideIcons(state);
    }

    public void HideIcons(bool isHide)
    {
        btnHide.Value = IsHideIcon = isHide;
        if (!isHide) UpdateButtonOpenStatus(null);
        Slide.Upwards(container, !isHide, 0, AwayY, Easing.EaseIn);
        if (isHide) MainTopGongNengView.Instance.OpenHdOrGnView(true);
        else MainTopRightView.Instance.HideIcons(isHide: false, setGongnengView: true);
        MenuFollowers.SetActive(isHide);
    }

    /// <param name="flyBtn">A button that a guide is about to fly into its place.</param>
    public void UpdateButtonOpenStatus(Button? flyBtn)
    {
        if (gameObject == null) return;
        if (!HasMainTask)
        {
            foreach (var button in buttons.All) button.Node!.SetActive(false);
            return;
        }
        if (flyBtn != null) HideIcons(false);
        CalculateOpenedButton(flyBtn);
        SetButtonPosition(flyBtn);
    }

    public void CalculateOpenedButton(Button? flyBtn)
    {
        _openedButtons.Clear();
        foreach (var button in buttons.All)
            if (button.IsAdmitted || button.Node == flyBtn?.Object && !IsWithheld(button)) _openedButtons.Add(button);

        static bool IsWithheld(MenuButton button) => GameConfig.IS_BANSHU && button.Row.Refused.HasFlag(Review.Licence);
    }

    /// <summary>For a button that flies in, the others only make room when the guide says so, and it stays hidden until it has landed.</summary>
    public void SetButtonPosition(Button? flyBtn)
    {
        if (flyBtn != null && IsHideIcon)
        {
            UpdateButtonOpenStatus(flyBtn); // it brings the menu up first
            return;
        }
        if (IsHideIcon) return;
        buttons.Refresh();
        foreach (var (slot, button) in _openedButtons.Index())
        {
            var node = button.Node!;
            var place = node.Transform.LocalPosition with { X = slot * Pitch };
            if (node == flyBtn?.Object) node.SetActive(false);
            if (flyBtn == null || node == flyBtn.Object) node.Transform.LocalPosition = place;
            else if (place != node.Transform.LocalPosition) GuideView.Instance.moveButtons[node] = place;
        }
        var firstX = LastX - Pitch * (_openedButtons.Count - 1);
        container.Transform.LocalPosition = container.Transform.LocalPosition with { X = firstX };
        if (container.Get<PositionTween>() is { } slide)
        {
            slide.From = slide.From with { X = firstX };
            slide.To = slide.To with { X = firstX };
        }
    }
}
