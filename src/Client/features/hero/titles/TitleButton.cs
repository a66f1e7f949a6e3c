namespace com.game.module.Titles;

internal sealed class TitleButton() : MenuButton(MenuEntry.btn_title)
{
    protected override void Open() => TitleView.Instance.OpenView();
}
