/*
 * Asks the server for the spellbook with message 125_10, without awaiting an answer.
 */
namespace com.game.module.Spellbook;

[Unbuilt]
public sealed partial class SpellbookControl : BaseControl<SpellbookControl>
{
    public void GetSpellbook() => AppNet.gameNet.send(Module_125.write_125_10());
}
