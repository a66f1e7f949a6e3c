namespace com.game.module.Role;

/// <summary>The pages of the character window, named like their roots in its template. The dot of a tab has the name of its toggle for a key.</summary>
public enum RolePage
{
    Property,
    GuardSpriteView,
    Closet,
    DragonSpirit,
    DragonVein,
    Halidom,
    RebornMask,
}
