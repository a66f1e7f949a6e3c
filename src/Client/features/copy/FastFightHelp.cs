namespace com.game.module.Copy;

/// <summary>Sweeps a dungeon without entering it.</summary>
[Unbuilt]
public static partial class FastFightHelp
{
    public static void buyVigourFastFight() { }
}
