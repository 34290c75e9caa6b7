namespace Tobrellan.Game.SpecialCustomerTest;

[Pending]
public partial class CustomerDDNATestManager : Singleton<CustomerDDNATestManager>
{
    public SpecialCustomerTestConfigure? GetSpecialCustomerTestData(int region) => null;
}
