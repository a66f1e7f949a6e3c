namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class TrumpContainer : Component
{
    public void initContainer(float tipsHoldTime) { }
    public void setTrumpVO(TrumpVo trumpVo, bool showOther) { }
}
