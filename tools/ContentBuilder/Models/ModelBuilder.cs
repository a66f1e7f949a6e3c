/*
 * Turns a read ModelScript into a tree of template objects: bones, skinned body, touch box,
 * effects and clips. The mesh is built first, and the skin then takes its bones from the same
 * BodyBuilder. The model's scale is not set on an object but multiplied into places and sizes, or
 * handed to the body builder and the clip baker. Anything new that has a length must take it too.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Models.Clips;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>
/// Makes the template of a model: the root carries the touch box and the clips, its first child is the skeleton and its
/// second one the body.
/// </summary>
public sealed class ModelBuilder(ModelLibrary library)
{
    public SceneObject Build(ModelScript model)
    {
        if (model.Parts.Count == 0) throw model.Line.Error($"'{model.Name}' has no parts");
        var builder = new BodyBuilder(model.Rig, model.Colors);
        var mesh = builder.Build(model.Name + " body", model.Parts, model.Scale);

        var root = SceneObject.CreateTemplate(model.Name);
        var bones = AddBones(model, root);
        var body = SceneObject.CreateTemplate("body");
        body.SetParent(root);
        body.SiblingIndex = 1; // where looks are put on
        var skin = body.Add<SkinnedMesh>();
        skin.Mesh = mesh;
        // The array from AddBones is indexed as the rig is; the skin gets only the bones the body
        // uses, in the builder's order.
        skin.Bones = [.. builder.BonesUsed.Select(bone => bones[bone])];
        skin.Texture = model.Colors.Paint(model.Name + " look");
        skin.Blend = Blend.Solid;

        AddBox(model, root, mesh);
        foreach (var (file, bone, at, hidden) in model.Effects)
        {
            // An effect may itself name a model, which the library builds with another
            // ModelBuilder, so Build can run nested.
            var effect = library.Effect(file);
            effect.SetParent(bones[bone]);
            effect.Transform.LocalPosition = at * model.Scale;
            if (hidden) bones[bone].SetActive(false);
        }
        AddClips(model, root);
        return root;
    }

    private static SceneObject[] AddBones(ModelScript model, SceneObject root)
    {
        var bones = new SceneObject[model.Rig.Bones.Count];
        // A parent must stand before its children in the rig, because its object is looked up here
        // while the array is still being filled.
        for (var i = 0; i < bones.Length; i++)
        {
            var bone = model.Rig.Bones[i];
            bones[i] = SceneObject.CreateTemplate(bone.Name);
            bones[i].SetParent(bone.Parent < 0 ? root : bones[bone.Parent]);
            bones[i].Transform.LocalPosition = bone.Place * model.Scale;
            bones[i].Transform.LocalRotation = bone.Turn;
        }
        return bones;
    }

    private static void AddBox(ModelScript model, SceneObject root, BodyMesh mesh)
    {
        // Starting from the largest value lets the first vertex replace it. The measured box is
        // used as it is, as the mesh was built with the scale; a box given in the text is still
        // unscaled.
        var low = mesh.Vertices.Aggregate(new Vector3(float.MaxValue), (sum, v) => Vector3.Min(sum, v.Position));
        var high = mesh.Vertices.Aggregate(new Vector3(float.MinValue), (sum, v) => Vector3.Max(sum, v.Position));
        var box = root.Add<BoxCollider>();
        (box.Center, box.Size) = model.Box is { } given ? (given.Center * model.Scale, given.Size * model.Scale) : ((low + high) / 2, high - low);
    }

    private void AddClips(ModelScript model, SceneObject root)
    {
        if (model.Clips.Count == 0) return;
        var file = new ClipFile(model.Rig);
        foreach (var (name, line) in model.Clips) library.ReadClips(file, name, line);
        var clips = new ClipBaker(model.Rig, model.Scale).Bake(file.Finish());
        // The copies share the tracks of their originals; with the ending _2, walk is there again
        // as walk_2. ToList finishes the query before AddRange changes the list it reads.
        if (model.Again != "") clips.AddRange(clips.Select(clip => new Clip(clip.Name + model.Again, clip.Length, clip.Wrap, clip.Tracks)).ToList());
        var animation = root.Add<ClipAnimation>();
        animation.Clips = clips;
        animation.Automatic = model.Automatic;
    }
}
