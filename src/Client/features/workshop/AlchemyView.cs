namespace com.game.module.Workshop;

[Unbuilt]
public sealed partial class AlchemyView : BaseView<AlchemyView>
{
    public int currentClickNavID { get; set; }
    public void OpenStrengthenView(int pos) { }
}
