using System.Numerics;

namespace com.world.bases;

// Fashion is another body, or another texture of the same one.
public partial class BaseDisplay
{
    /// <summary>Changes the clothes. The callback hears of a texture that was changed in place.</summary>
    public void ChangeFashion(uint fashionId, byte fashionStar, Action<Texture?>? fashionLoadcallback = null, bool resetReplace = false)
    {
        if (Vo is not { } vo) return;
        var (texture, model) = (vo.Mapping, vo.ClothUrl);
        var isOther = fashionId != vo.fashionId;
        if (isOther)
        {
            vo.OrgFashionId = fashionId;
            vo.fashionId = fashionId;
        }
        if (vo.ChangedBody) return;
        if (model != vo.ClothUrl || resetReplace || !GoCloth.Exists && texture != vo.Mapping) Undress(vo.ClothUrl);
        else if (texture != vo.Mapping) ChangeModeTex(vo.Mapping, fashionLoadcallback);
        if (!isOther && fashionStar == vo.FashionStar) return;
        vo.FashionStar = fashionStar;
        AddFashionStrenEffect();
    }

    /// <summary>Lays aside what the body wears, and the body too. The next one takes it all up again.</summary>
    private void Undress(string? next)
    {
        StopBuild();
        foreach (var part in (SceneObject?[])[GoMask, GoWing, GoWeapon])
        {
            if (!part.Exists) continue;
            part.SetParent(null);
            if (part != GoWing) part.Transform.LocalScale = Vector3.One;
            part.SetActive(false);
        }
        ParkBody();
        CreateMode(next);
    }
}
