/*
 * Gives the game's display factories one shape, so that a stage can be handed any of them as a
 * delegate. Role passes `ready` straight to the figure it creates. The others put it into a look
 * object through Staged, which hooks the load callback before the factory receives the look.
 * Performing adds the display's show animation, Spellbook plays a clip of its own, and Holy adds
 * nothing.
 */
using com.world.bases.consts;

namespace com.game.module.Goods;

/// <summary>Makes what a <see cref="ModelStage"/> is to show. Each hands its root to <c>ready</c> when its body is there.</summary>
public static class Exhibits
{
    private const string BookOpening = "show";

    public static BaseDisplay Role(
        Action<SceneObject> ready, int job, uint weapon = 0, uint fashion = 0, uint wing = 0, byte wingStar = 0, int hands = RoleDisplay.Armed)
    {
        var role = new RoleDisplay();
        role.CreateRole(job, weapon, 0, fashion, 0, wing, wingStar, ready, hands, needSetAngles: false);
        return role;
    }

    public static BaseDisplay Pet(uint trumpId, Action<SceneObject> ready) => Pet(TrumpLogic.CreatePTrump(trumpId, 1, 0, 0), ready);

    public static BaseDisplay Pet(PTrump trump, Action<SceneObject> ready) => PetDisplay.CreatePet(Performing(TrumpLogic.CreateTrumpVo(trump), ready))!;

    public static BaseDisplay Guard(uint id, Action<SceneObject> ready) =>
        DisplayCreater.CreateGuard(Performing(new GuardVo { guardID = (int)id }, ready), false);

    /// <summary>
    /// This overload fits the two-argument delegate that StageCompanion takes; a method with an
    /// optional third parameter would not convert to it.
    /// </summary>
    public static BaseDisplay Elf(uint id, Action<SceneObject> ready) => Elf(id, ready, isTrailing: false);

    public static BaseDisplay Elf(uint id, Action<SceneObject> ready, bool isTrailing) =>
        DisplayCreater.CreateElfN(Performing(new ElfNVo { m_ElfId = id }, ready), false, isTrailing, DisplayType.ELFN_Mode);

    public static BaseDisplay Dancer(uint id, Action<SceneObject> ready) =>
        DisplayCreater.CreateDancer(Performing(new DancerVo { dancerId = id }, ready), false, DisplayType.DANCER_Mode);

    public static BaseDisplay Holy(uint id, Action<SceneObject> ready) =>
        DisplayCreater.CreateHOLY(Staged(new HolyVo { m_HolyId = id }, ready, null), false);

    public static BaseDisplay Spellbook(uint id, Action<SceneObject> ready) =>
        DisplayCreater.CreateSpellbook(Staged(new SpellbookVo { m_Lvl = id }, ready, OpenBook), false, DisplayType.SPELLBOOK_Mode);

    private static void OpenBook(BaseDisplay book)
    {
        // A book without a body, an animation component or this clip simply stays still.
        if (book.GoCloth?.Get<ClipAnimation>() is { } clips && clips[BookOpening] != null) clips.Play(BookOpening);
    }

    private static T Performing<T>(T look, Action<SceneObject> ready) where T : DisplayVo =>
        Staged(look, ready, static display => display.PlayUIShow(callBack: null, Cancel: false));

    private static T Staged<T>(T look, Action<SceneObject> ready, Action<BaseDisplay>? then) where T : DisplayVo
    {
        // Replaces any load callback the look had. The root is switched on and handed over before
        // `then` runs, so an animation starts on a body that is active and already with its
        // receiver.
        look.ModelLoadCallBack = display =>
        {
            display.GoBase.SetActive(true);
            ready(display.GoBase);
            then?.Invoke(display);
        };
        return look;
    }
}
