namespace Lanternvale.Roads;

public abstract partial class Road
{
    /// <summary>Brings up the menu in the corner, with its columns at the sides, unless it is up.</summary>
    protected void RaiseMenu() => SwitchMenu(isHidden: false);

    protected void LowerMenu() => SwitchMenu(isHidden: true);

    /// <summary>Clicks a button of the corner's menu, such as "btn_renwu".</summary>
    protected void ClickInMenu(string button)
    {
        RaiseMenu();
        Click($"bottomright/container/{button}");
    }

    private void SwitchMenu(bool isHidden)
    {
        if (MainBottomRightView.Instance.IsHideIcon == isHidden) return;
        Click("bottomright/btn_hide");
        Wait(com.game.module.main.Slide.Seconds);
    }
}
