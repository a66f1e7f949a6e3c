using System.Numerics;

namespace com.world.bases;

// The world waits for the player's body. When there is none, somebody else's has to do, and in need nobody's.
public partial class MeDisplay
{
    private const int Beginner = 100001;
    private static readonly Vector3 Size = new(0.8f, 1.8f, 0.8f);

    protected override void BodyMissing()
    {
        Log.Error($"The player has no body: {Vo?.ClothUrl}");
        AssetManager.Instance.LoadAsset<SceneObject>(DisplayCreater.ModelUrl("Role", Beginner), body =>
            LoadModelCallBack(body != null ? SceneObject.Copy(body) : Nobody()));
    }

    private static SceneObject Nobody()
    {
        var nobody = new SceneObject("nobody");
        var box = nobody.Add<BoxCollider>();
        box.Center = Size with { X = 0, Z = 0 } / 2;
        box.Size = Size;
        return nobody;
    }
}
