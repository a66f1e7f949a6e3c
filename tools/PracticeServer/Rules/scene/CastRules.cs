namespace Lanternvale.PracticeServer.Rules;

/// <summary>The cast looks as its list says, wherever no feature has said otherwise.</summary>
public static class CastRules
{
    [Late]
    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (Cast.PersonaOf(hero) is not { } persona) return;
        if (sheet.fashion == 0) sheet.fashion = persona.Fashion;
        if (sheet.wing == 0) sheet.wing = persona.Wing;
        if (sheet.titleList is [] && persona.Title != 0) sheet.titleList = [persona.Title];
    }
}
