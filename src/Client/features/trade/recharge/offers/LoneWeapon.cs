namespace com.game.module.Recharge;

/// <summary>A weapon for a panel, in the hand of the player's figure, of which only the bones are there.</summary>
public sealed class LoneWeapon : LoneGear
{
    private const string Bones = "Bip001";

    public LoneWeapon(uint weaponId, Action<SceneObject> ready) => CreateRole(MeVo.instance.job, weaponId, 0, 0, 0, 0, 0, root =>
    {
        ready(root);
        Hide(GoCloth!.Children.Where(static part => part is { ActiveSelf: true, Name: not Bones }));
    }, needSetAngles: false);
}
