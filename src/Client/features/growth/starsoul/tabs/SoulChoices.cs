namespace com.game.module.StarSoul;

/// <summary>The list that drops from a button, which then bears the name of the choice. Choices count from 1; several buttons may share one list.</summary>
public sealed class SoulChoices : Component
{
    public void DropFrom(Button button, string[] keys, Func<byte> chosen, Action<byte> choose)
    {
        Object.Get<UIWidgetContainer>("btn_close")!.onClick = Object.Get<UIWidgetContainer>("bg")!.onClick = _ => Object.SetActive(false);
        button.onClick = _ =>
        {
            Object.SetActive(!Object.ActiveSelf);
            List();
        };
        Caption();

        void Caption() => button.FindInChild<Label>("name")!.Text = Word(keys[chosen() - 1]);

        void List() => Object.Get<RowList>("Grid")!.Show(keys, (row, key) =>
        {
            row.Text("hh", Word(key));
            row.Show("selected", row.Index + 1 == chosen());
            row.OnClick(() =>
            {
                choose((byte)(row.Index + 1));
                Caption();
                List();
            });
        });
    }
}
