namespace com.game.module.main;

[Unbuilt]
public sealed partial class SeqKillView : BaseView<SeqKillView>
{
    public void UpdateBuffList() { }
}
