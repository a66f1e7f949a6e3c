/*
 * Accepts a page and a name, but opens nothing with them.
 */
namespace com.game.module.Muse;

[Unbuilt]
public sealed partial class MuseView : BaseView<MuseView>
{
    public void OpenView(MusePage page, string name) { }
}

[Unbuilt]
public enum MusePage { Muse }
