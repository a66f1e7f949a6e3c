using com.game.module.SystemSetting;

namespace com.world.bases;

// The player may wish to see no other players. Those whom the client plays in a fight are always seen.
public sealed partial class AppMap
{
    /// <summary>Whom the player fights has changed: the bars of the others tell friend from foe.</summary>
    public void ShowSides() => playerList.ForEach(static player => player.ShowSide());

    public void HideOtherPlayer() => ShowOtherPlayer(false);

    public void ShowOtherPlayer(bool isShow)
    {
        foreach (var player in playerList)
        {
            if (player == me || player.playerVo is not { isMachine: false }) continue;
            if (MapControl.isCityMap) ShowWhole(player, isShow);
            else ShowBody(player, isShow);
            player.ShowCompanions(isShow);
            player.GoMount?.SetActive(isShow);
            player.SetMeditationEffect();
            player.LightMeditation();
            player.SetTitleVisible(isShow && MapControl.isCityMap); // last: whoever has ended to meditate gets the title back
        }
    }

    private static void ShowWhole(PlayerDisplay player, bool isShow)
    {
        ShowWithName(player, isShow);
        player.GoFashionStrenEffect?.SetActive(isShow);
        player.GoWeaponStrenEffect?.SetActive(isShow);
        foreach (var pet in player.PetList) ShowWithName(pet, isShow);
    }

    private static void ShowWithName(BaseDisplay actor, bool isShow)
    {
        actor.GoBase.SetActive(isShow);
        actor.Controller?.GoName?.SetActive(isShow);
    }

    /// <summary>Where there are fights the titles never show, and a fight may bring the health bar of somebody unseen.</summary>
    private static void ShowBody(PlayerDisplay player, bool isShow)
    {
        Show(player);
        player.ShowHead(isShow);
        foreach (var pet in player.PetList) Show(pet);

        void Show(BaseDisplay actor)
        {
            actor.GoCloth?.SetActive(isShow);
            actor.ShowFootShadow(isShow);
        }
    }
}
