namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class TrumpChoiceMode : BaseMode<TrumpChoiceMode>
{
    public TrumpVo? getTrumpVoById(uint id, TRUMP_GROUP_TYPE type) => null;
}
