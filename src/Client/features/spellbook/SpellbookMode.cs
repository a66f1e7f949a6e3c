/*
 * Keeps one flag in memory, false until a caller sets it.
 */
namespace com.game.module.Spellbook;

[Unbuilt]
public sealed partial class SpellbookMode : BaseMode<SpellbookMode>
{
    public bool isFree { get; set; }
}
