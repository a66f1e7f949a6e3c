/*
 * Loads a mask model and hangs it on the head bone of the body. Mask and body may come in either
 * order: CreateMask starts the load, LoadMaskCallBack hides a model that finds no body yet, and
 * AddMask does nothing until both exist. A body without the bone loses its mask.
 */
using System.Numerics;

namespace com.world.bases;

// The mask before the face.
public partial class BaseDisplay
{
    private const string MaskBone = Chest + "Bip001 Neck/Bip001 Head/mask_pos";

    private readonly LatestModel mask = new();

    public SceneObject? GoMask { get; protected set; }
    public SceneObject? TransMaskBack { get; private set; }

    public void CreateMask(string? modelUrl, string? mappingUrl)
    {
        DropMask();
        if (!string.IsNullOrEmpty(modelUrl) && !string.IsNullOrEmpty(mappingUrl)) mask.Load(modelUrl, mappingUrl, LoadMaskCallBack);
    }

    public virtual void LoadMaskCallBack(SceneObject model)
    {
        Dispose(GoMask);
        if (!GoBase.Exists)
        {
            model.Destroy();
            return;
        }
        GoMask = model;
        if (!GoCloth.Exists) model.SetActive(false); // it waits for the head
        AddMask();
    }

    public void AddMask()
    {
        if (!GoMask.Exists || !GoCloth.Exists) return;
        // The bone is kept after the first search. ResetMountPoint clears it for another body, as
        // a kept bone would still belong to the old one.
        TransMaskBack ??= GoCloth.Find(MaskBone);
        if (TransMaskBack == null)
        {
            DropMask();
            return;
        }
        HangOn(TransMaskBack, GoMask, Vector3.One);
        GoMask.SetActive(true);
    }

    public void ChangeMask(uint maskId, bool resetReplace = false)
    {
        if (Vo is not { } vo) return;
        // Read before the ids are written, so that the comparison below can tell another model
        // from another texture.
        var (model, texture) = (vo.maskModelUrl, vo.maskMapping);
        vo.OrgMaskId = maskId;
        vo.MaskId = maskId;
        if (vo.ChangedBody) return;
        // A new texture alone needs a full load while no mask is there to take it.
        if (model != vo.maskModelUrl || resetReplace || !GoMask.Exists && texture != vo.maskMapping) CreateMask(vo.maskModelUrl, vo.maskMapping);
        else if (texture != vo.maskMapping && vo.maskMapping is { Length: > 0 } other) mask.Retexture(GoMask!, other, null);
    }

    private void DropMask()
    {
        mask.Forget();
        Dispose(GoMask);
        GoMask = null;
    }
}
