/*
 * Declares request2, which takes two ushort values and returns at once.
 */
namespace com.game.module.Exchange;

[Unbuilt]
public sealed partial class ExchangeControl : BaseControl<ExchangeControl>
{
    public void request2(ushort id, ushort num) { }
}
