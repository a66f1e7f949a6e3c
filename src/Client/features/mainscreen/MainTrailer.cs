namespace com.game.module.main;

[Unbuilt]
public sealed partial class MainTrailer : BaseView<MainTrailer>
{
    public void UpdateTrailer() { }
}
