#version 330
// Bodies: up to two bones pull a corner. A bone is the three columns of its matrix that matter.
layout(location = 0) in vec3 place;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 spot;
layout(location = 3) in vec4 color;
layout(location = 4) in vec4 pull; // bone, bone, share of the first, glow

uniform vec4 bones[192];
uniform mat4 toClip;
uniform vec4 textureArea;

out vec3 worldPlace;
out vec3 worldNormal;
out vec2 texel;
out vec4 paint;
out float shine;

void main()
{
    int a = int(pull.x) * 3, b = int(pull.y) * 3;
    float share = pull.z / 255;
    vec4 x = mix(bones[b], bones[a], share), y = mix(bones[b + 1], bones[a + 1], share), z = mix(bones[b + 2], bones[a + 2], share);
    vec4 p = vec4(place, 1);
    worldPlace = vec3(dot(p, x), dot(p, y), dot(p, z));
    worldNormal = vec3(dot(normal, x.xyz), dot(normal, y.xyz), dot(normal, z.xyz));
    gl_Position = vec4(worldPlace, 1) * toClip;
    texel = spot * textureArea.zw + textureArea.xy;
    paint = color;
    shine = pull.w / 255;
}
