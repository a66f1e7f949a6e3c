namespace com.game.module.Exchange;

/// <summary>Exchanges of crystals and of festival goods.</summary>
[Unbuilt]
public sealed partial class ExchangeMode : BaseMode<ExchangeMode>
{
    public void UpdateActivityHHHd() { }
}
